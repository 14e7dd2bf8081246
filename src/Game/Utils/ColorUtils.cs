namespace Quenvell.Utils;

/// <summary>What lies behind a requirement: green where the player meets it, red where not.</summary>
public static class ColorUtils
{
    public static readonly Colour GreenBackgroundRequirementColor = Colour.Rgb(0x048743);
    public static readonly Colour RedBackgroundRequirementColor = Colour.Rgb(0x410000);
}
