namespace Quenvell.Data;

/// <summary>A heading in the list of pages.</summary>
public sealed class CompendiumSection
{
    public CompendiumSectionTypeEnum CompendiumSectionType { get; set; }

    public string Title { get; set; } = "";
}
