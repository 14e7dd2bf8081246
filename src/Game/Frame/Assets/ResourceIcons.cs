namespace Quenvell.Data;

/// <summary>What the icons of resources look like. Colours are written as in the interface's styles.</summary>
public sealed class ResourceIcons
{
    /// <summary>Coloured icons of the interface, for particles and currencies.</summary>
    public Dictionary<ResourceTypeEnum, string> Names { get; set; } = [];

    /// <summary>Boosters: the text on the pill.</summary>
    public Dictionary<ResourceTypeEnum, string> Pills { get; set; } = [];

    /// <summary>Boosters: the pill's colours.</summary>
    public Dictionary<ResourceTypeEnum, string> PillColours { get; set; } = [];

    /// <summary>Compounds: the symbols of their atoms, the one in the middle first.</summary>
    public Dictionary<ResourceTypeEnum, string> Atoms { get; set; } = [];

    /// <summary>The colour of each atom in a compound.</summary>
    public Dictionary<string, string> AtomColours { get; set; } = [];

    /// <summary>Elements: the colours of their groups.</summary>
    public Dictionary<string, string> GroupColours { get; set; } = [];
}
