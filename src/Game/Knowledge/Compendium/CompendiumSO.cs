namespace Quenvell.Data;

public sealed class CompendiumSO
{
    /// <summary>The sections in the order in which they are listed.</summary>
    public List<CompendiumSection> CompendiumSections { get; set; } = [];

    /// <summary>The page about each window.</summary>
    public Dictionary<WindowTypeEnum, CompendiumTypeEnum> CompendiumLinks { get; set; } = [];

    /// <summary>The pages in the order of their sections. The first page is shown first.</summary>
    public List<CompendiumPage> CompendiumPages { get; set; } = [];

    public CompendiumPage? Find(CompendiumTypeEnum page) => CompendiumPages.Find(other => other.CompendiumType == page);
}
