namespace Corvamere.Engine;

/// <summary>The colours of the interface. Green and red only ever mean yes and no.</summary>
public static class Palette
{
    /// <summary>Shadows, outlines and veils.</summary>
    public static readonly Colour Ink = Colour.Rgb(0x0A0720);

    /// <summary>Sunken areas.</summary>
    public static readonly Colour Well = Colour.Rgb(0x0D0928);
    public static readonly Colour Panel = Colour.Rgb(0x18123F);
    public static readonly Colour PanelTop = Colour.Rgb(0x31286F);

    /// <summary>Borders and separators.</summary>
    public static readonly Colour Edge = Colour.Rgb(0x8F80FF);
    public static readonly Colour Text = Colour.Rgb(0xF6F3FF);

    /// <summary>Secondary text.</summary>
    public static readonly Colour Muted = Colour.Rgb(0xC3BBEB);

    /// <summary>The player, storage, and selected things.</summary>
    public static readonly Colour Cyan = Colour.Rgb(0x4AE3FF);

    /// <summary>Structures, levels, and neutral actions.</summary>
    public static readonly Colour Violet = Colour.Rgb(0x8A6BFF);

    /// <summary>Plasma and currency.</summary>
    public static readonly Colour Pink = Colour.Rgb(0xFF5AB4);

    /// <summary>Quests, rewards, and the current epoch.</summary>
    public static readonly Colour Gold = Colour.Rgb(0xFFCB4D);

    /// <summary>Gains, confirmation, and amounts that are sufficient.</summary>
    public static readonly Colour Green = Colour.Rgb(0x4BE59A);

    /// <summary>Missing amounts, damage, badges, and buttons that close something.</summary>
    public static readonly Colour Red = Colour.Rgb(0xFF5670);

    /// <summary>Lower end of cyan gradients.</summary>
    public static readonly Colour Azure = Colour.Rgb(0x1C7BE8);

    private static readonly (string Name, Colour Colour)[] Names =
    [
        (nameof(Ink), Ink), (nameof(Well), Well), (nameof(Panel), Panel), (nameof(PanelTop), PanelTop), (nameof(Edge), Edge),
        (nameof(Text), Text), (nameof(Muted), Muted), (nameof(Cyan), Cyan), (nameof(Violet), Violet), (nameof(Pink), Pink),
        (nameof(Gold), Gold), (nameof(Green), Green), (nameof(Red), Red), (nameof(Azure), Azure),
        (nameof(Colour.White), Colour.White), (nameof(Colour.None), Colour.None),
    ];

    public static bool TryFind(ReadOnlySpan<char> name, out Colour colour)
    {
        foreach (var named in Names)
        {
            if (!name.Equals(named.Name, StringComparison.OrdinalIgnoreCase)) continue;
            colour = named.Colour;
            return true;
        }

        colour = default;
        return false;
    }
}
