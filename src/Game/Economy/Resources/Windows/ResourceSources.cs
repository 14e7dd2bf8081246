namespace Quenvell.UI;

/// <summary>
/// Lists where a resource comes from, one line for each way to come by it. What lies in space is left out until the player has found carbon, which stars
/// throw out, if he can have it otherwise.
/// </summary>
public sealed class ResourceSources : SceneComponent
{
    /// <summary>Said once above all lines.</summary>
    private const string Beginning = "This Resource Can Be ";

    [Content] private readonly ItemList _ways = null!;

    private ResourcesMediator _resources = null!;

    public void Init(ResourcesMediator resources) => _resources = resources;

    /// <summary>False if there is nothing to tell.</summary>
    public bool Show(ResourceDetailsWindowSO? details)
    {
        var sources = details?.ResourceDetailsContainer ?? [];
        var near = sources.FindAll(static source => IsNear(source.ResourceDetailPlaceEnum));
        if (near.Count > 0 && !_resources.GetPlayerDiscoveredResources().Contains(ResourceTypeEnum.Carbon)) sources = near;
        _ways.Show<Widget, IGrouping<ResourceDetailsMessageEnum, ResourceDetailPlaceEnum>>(
            [.. sources.GroupBy(static source => source.ResourceDetailsMessageEnum, static source => source.ResourceDetailPlaceEnum)],
            static (line, way) =>
            {
                line.Find<Label>("Way").Text = StringUtils.ToReadableFormatWithSpaces($"{way.Key}")[Beginning.Length..];
                line.Find<Label>("Places").Text = string.Join(", ", way.Select(ResourceTexts.NameOf));
            });
        return Object.Active = sources.Count > 0;
    }

    private static bool IsNear(ResourceDetailPlaceEnum place) => place is
        ResourceDetailPlaceEnum.GravityField or ResourceDetailPlaceEnum.GluonField or ResourceDetailPlaceEnum.ParticleCollider
        or ResourceDetailPlaceEnum.MoleculeLab or ResourceDetailPlaceEnum.SchrodingerCapsule or ResourceDetailPlaceEnum.MemoryGame
        or ResourceDetailPlaceEnum.Expedition or ResourceDetailPlaceEnum.DailyRewards or ResourceDetailPlaceEnum.DailyTask or ResourceDetailPlaceEnum.Shop;
}
