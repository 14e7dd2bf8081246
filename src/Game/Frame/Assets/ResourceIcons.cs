namespace Quenvell.Data;

/// <summary>How the icons of resources look. Colours are written as in the interface's styles.</summary>
public sealed class ResourceIcons
{
    /// <summary>Names of the interface's coloured icons, for particles and currencies.</summary>
    public Dictionary<ResourceTypeEnum, string> Names { get; set; } = [];

    /// <summary>The text on the pill of each booster.</summary>
    public Dictionary<ResourceTypeEnum, string> Pills { get; set; } = [];

    /// <summary>The colours of each booster's pill.</summary>
    public Dictionary<ResourceTypeEnum, string> PillColours { get; set; } = [];

    /// <summary>The symbols of the atoms in each compound, separated by spaces. The atom in the middle comes first.</summary>
    public Dictionary<ResourceTypeEnum, string> Atoms { get; set; } = [];

    /// <summary>The colour of each atom, by its symbol.</summary>
    public Dictionary<string, string> AtomColours { get; set; } = [];

    /// <summary>The colours of each group of elements.</summary>
    public Dictionary<string, string> GroupColours { get; set; } = [];
}
