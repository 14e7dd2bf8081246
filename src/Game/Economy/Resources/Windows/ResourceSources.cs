namespace Quenvell.UI;

/// <summary>Lists where a resource comes from, with a line for each way to get it, or a sentence if there is only one.</summary>
public sealed class ResourceSources : SceneComponent
{
    /// <summary>If there are several lines, only the heading above them says this.</summary>
    private const string Beginning = "This Resource Can Be ";

    private const float WidthOfWay = 130, WidthOfSentence = 290;

    [Content] private readonly Label _heading = null!;
    [Content] private readonly ItemList _ways = null!;

    /// <summary>Returns false if there is nothing to show.</summary>
    public bool Show(ResourceDetailsWindowSO? details)
    {
        var sources = details?.ResourceDetailsContainer ?? [];
        var ways = sources.GroupBy(static source => source.ResourceDetailsMessageEnum, static source => source.ResourceDetailPlaceEnum).ToArray();
        _heading.Active = ways.Length > 1;
        var (start, width) = _heading.Active ? (Beginning.Length, WidthOfWay) : (0, WidthOfSentence);
        _ways.Show<Widget, IGrouping<ResourceDetailsMessageEnum, ResourceDetailPlaceEnum>>(ways, (line, way) =>
        {
            var (name, places) = (line.Find<Label>("Way"), line.Find<Label>("Places"));
            name.Text = StringUtils.ToReadableFormatWithSpaces($"{way.Key}")[start..];
            name.Width = width;
            places.Text = string.Join(", ", way.Select(ResourceTexts.NameOf));
            places.Margin = new Edges(width, 0, 0, 0);
        });
        return Object.Active = sources.Count > 0;
    }
}
