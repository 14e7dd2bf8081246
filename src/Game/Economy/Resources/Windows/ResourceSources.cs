namespace Quenvell.UI;

/// <summary>
/// Lists where a resource comes from, one line for each way to come by it; a single one is a sentence. What lies in space is left
/// out until the player has found carbon, which stars throw out, if he can have it otherwise.
/// </summary>
public sealed class ResourceSources : SceneComponent
{
    /// <summary>Said once above several lines.</summary>
    private const string Beginning = "This Resource Can Be ";

    private const float WidthOfWay = 130, WidthOfSentence = 290;

    [Content] private readonly Label _heading = null!;
    [Content] private readonly ItemList _ways = null!;

    private ResourcesMediator _resources = null!;

    public void Init(ResourcesMediator resources) => _resources = resources;

    /// <summary>False if there is nothing to tell.</summary>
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
            (name.Text, name.Width) = (StringUtils.ToReadableFormatWithSpaces($"{way.Key}")[start..], width);
            (places.Text, places.Margin) = (string.Join(", ", way.Select(ResourceTexts.NameOf)), new Edges(width, 0, 0, 0));
        });
        return Object.Active = sources.Count > 0;
    }

    private static bool IsNear(ResourceDetailPlaceEnum place) => place is
        ResourceDetailPlaceEnum.GravityField or ResourceDetailPlaceEnum.GluonField or ResourceDetailPlaceEnum.ParticleCollider
        or ResourceDetailPlaceEnum.MoleculeLab or ResourceDetailPlaceEnum.SchrodingerCapsule or ResourceDetailPlaceEnum.MemoryGame
        or ResourceDetailPlaceEnum.Expedition or ResourceDetailPlaceEnum.DailyRewards or ResourceDetailPlaceEnum.DailyTask or ResourceDetailPlaceEnum.Shop
        or ResourceDetailPlaceEnum.LevelPass;
}
