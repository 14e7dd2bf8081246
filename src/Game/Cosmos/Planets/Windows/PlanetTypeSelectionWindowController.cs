namespace Quenvell.UI;

/// <summary>
/// Offers the kinds of planets for a free place, each with what it yields. First comes the one for which a sign has led the player there, marked, then
/// those for which a people waits.
/// </summary>
public sealed class PlanetTypeSelectionWindowController : SceneComponent, IOpenedBy<PlanetTypeSelectWindowSignal>
{
    [Content] private readonly ItemList _container = null!;
    [Content] private readonly ScrollView _cards = null!;

    private PlanetsSO _planets = null!;
    private PlanetMediator _places = null!;
    private HomelessPeoples _peoples = null!;
    private GuidedWay _way = null!;
    private SignalBus _signalBus = null!;

    public void Init(PlanetsSO planets, PlanetMediator places, HomelessPeoples peoples, GuidedWay way, SignalBus signalBus) =>
        (_planets, _places, _peoples, _way, _signalBus) = (planets, places, peoples, way, signalBus);

    public void Open(PlanetTypeSelectWindowSignal signal)
    {
        var homes = _places.GetDataFromSave(signal.UID) is { } place ? _peoples.FindHomes(place) : [];
        KeyValuePair<StructureTypeEnum, PlanetSO>[] kinds =
            [.. _planets.Planets.OrderByDescending(type => IsMarked(type.Value)).ThenBy(type => !homes.ContainsKey(type.Key))];
        _container.Show<ChoiceCard, KeyValuePair<StructureTypeEnum, PlanetSO>>(kinds, (card, kind) =>
        {
            var (type, planet) = kind;
            card.Object.Get<PlanetPortrait>()!.Planet = type;
            card.Show(
                planet.PlanetTitle, planet.PlanetDescription, CollectionUtils.ToAmounts(planet.PlanetElementData[0].ResourcesProduction),
                new Dictionary<ResourceTypeEnum, int>());
            card.Object.Find<Label>("Group").Text = StringUtils.ToReadableFormatWithSpaces($"{planet.PlanetGroupType}");
            card.Object.Find<Label>("Terms").Text = TellTerms(planet);
            card.Object.Get<WantedCard>()!.Show(homes.GetValueOrDefault(type)?.Name);
            card.Object.Find<Widget>("Mark").Active = IsMarked(planet);
            card.SetState(GoalStateEnum.Ready);
            card.IsAdvised = type == kinds[0].Key && (IsMarked(planet) || homes.ContainsKey(type));
            card.Chosen = () => Choose(signal.UID, type);
        });
        _cards.NormalizedPosition = 0;
    }

    private bool IsMarked(PlanetSO planet) => _way.Goal?.Whose == planet.PlanetTitle;

    /// <summary>"Every 30m. Its core costs 60 Carbon and 60 Oxygen.", for the small one.</summary>
    private static string TellTerms(PlanetSO planet)
    {
        var core = planet.PlanetElementData[0].ListResourcesBuild[0].Resources.Select(static cost =>
            ResourceTexts.Tell(cost.Key, cost.Value));
        return $"Every {TimeUtils.ToLength(planet.ProductionTime)}. Its core costs {string.Join(" and ", core)}.";
    }

    private void Choose(string uid, StructureTypeEnum type)
    {
        _signalBus.Fire(new PlanetConfigurationWindowSignal
        {
            WindowType = WindowTypeEnum.PlanetConfigurationWindow,
            State = true,
            UID = uid,
            PlanetType = type,
        });
        _signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.PlanetTypeSelectionWindow });
    }
}
