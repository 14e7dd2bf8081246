namespace Quenvell.Data;

/// <summary>Pages of the compendium that belong together.</summary>
public sealed class CompendiumSection
{
    public CompendiumSectionTypeEnum CompendiumSectionType { get; set; }

    public string Title { get; set; } = "";
}
