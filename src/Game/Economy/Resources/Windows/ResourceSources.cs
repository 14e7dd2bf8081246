namespace Quenvell.UI;

/// <summary>
/// Lists where a resource comes from, with a line for each way to get it, or a sentence if there is only one. Places in space are left out until the player has
/// found carbon, which stars throw out, unless there are no other places.
/// </summary>
public sealed class ResourceSources : SceneComponent
{
    /// <summary>If there are several lines, only the heading above them says this.</summary>
    private const string Beginning = "This Resource Can Be ";

    private const float WidthOfWay = 130, WidthOfSentence = 290;

    [Content] private readonly Label _heading = null!;
    [Content] private readonly ItemList _ways = null!;

    private ResourcesMediator _resources = null!;

    public void Init(ResourcesMediator resources) => _resources = resources;

    /// <summary>Returns false if there is nothing to show.</summary>
    public bool Show(ResourceDetailsWindowSO? details)
    {
        var sources = details?.ResourceDetailsContainer ?? [];
        var near = sources.FindAll(static source => IsNear(source.ResourceDetailPlaceEnum));
        if (near.Count > 0 && !_resources.GetPlayerDiscoveredResources().Contains(ResourceTypeEnum.Carbon)) sources = near;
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

    private static bool IsNear(ResourceDetailPlaceEnum place) => place is
        ResourceDetailPlaceEnum.GravityField or ResourceDetailPlaceEnum.GluonField or ResourceDetailPlaceEnum.ParticleCollider
        or ResourceDetailPlaceEnum.MoleculeLab or ResourceDetailPlaceEnum.SchrodingerCapsule or ResourceDetailPlaceEnum.MemoryGame
        or ResourceDetailPlaceEnum.Expedition or ResourceDetailPlaceEnum.DailyRewards or ResourceDetailPlaceEnum.DailyTask or ResourceDetailPlaceEnum.Shop
        or ResourceDetailPlaceEnum.LevelPass;
}
