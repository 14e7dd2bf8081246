namespace Quenvell.Data;

/// <summary>All that stands in the compendium.</summary>
public sealed class CompendiumSO
{
    /// <summary>In the order of the list.</summary>
    public List<CompendiumSection> CompendiumSections { get; set; } = [];

    /// <summary>The page that tells what a window is about.</summary>
    public Dictionary<WindowTypeEnum, CompendiumTypeEnum> CompendiumLinks { get; set; } = [];

    /// <summary>In the order of their sections. The first one is seen first.</summary>
    public List<CompendiumPage> CompendiumPages { get; set; } = [];

    public CompendiumPage? Find(CompendiumTypeEnum page) => CompendiumPages.Find(other => other.CompendiumType == page);
}
