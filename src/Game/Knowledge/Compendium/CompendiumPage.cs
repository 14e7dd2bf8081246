namespace Quenvell.Data;

/// <summary>A page of the compendium. Its picture is the formula, else the portrait, else the icon of the resource, else <see cref="Icon"/>.</summary>
public sealed class CompendiumPage
{
    public CompendiumTypeEnum CompendiumType { get; set; }

    public CompendiumSectionTypeEnum CompendiumSectionType { get; set; }

    public string Title { get; set; } = "";

    public ResourceTypeEnum Resource { get; set; }

    public string Icon { get; set; } = "";

    public string Formula { get; set; } = "";

    /// <summary>Name of the portrait object in the window.</summary>
    public string Portrait { get; set; } = "";

    public string Text { get; set; } = "";

    public List<CompendiumTypeEnum> Links { get; set; } = [];
}
