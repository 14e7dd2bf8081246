namespace Quenvell.Data;

/// <summary>A page of the compendium. Its picture is that of a resource, a formula, a portrait, or else its icon.</summary>
public sealed class CompendiumPage
{
    public CompendiumTypeEnum CompendiumType { get; set; }

    public CompendiumSectionTypeEnum CompendiumSectionType { get; set; }

    public string Title { get; set; } = "";

    public ResourceTypeEnum Resource { get; set; }

    public string Icon { get; set; } = "";

    public string Formula { get; set; } = "";

    /// <summary>Its name in the window.</summary>
    public string Portrait { get; set; } = "";

    public string Text { get; set; } = "";

    public List<CompendiumTypeEnum> Links { get; set; } = [];

    /// <summary>The one of the six numbers that it gives away.</summary>
    public VantorNumberEnum VantorNumber { get; set; }

    /// <summary>What it says until the player has found that number.</summary>
    public CompendiumPage? BeforeIsFound { get; set; }
}
