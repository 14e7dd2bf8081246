namespace Quenvell.UI;

/// <summary>Offers the planet types for a free orbit, each with what it yields.</summary>
public sealed class PlanetTypeSelectionWindowController : SceneComponent, IOpenedBy<PlanetTypeSelectWindowSignal>
{
    [Content] private readonly ItemList _container = null!;
    [Content] private readonly ScrollView _cards = null!;

    [Service] private readonly PlanetsSO _planets = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    public void Open(PlanetTypeSelectWindowSignal signal)
    {
        _container.Show<ChoiceCard, KeyValuePair<StructureTypeEnum, PlanetSO>>([.. _planets.Planets], (card, kind) =>
        {
            var (type, planet) = kind;
            card.Object.Get<PlanetPortrait>()!.Planet = type;
            card.Show(planet.PlanetTitle, planet.PlanetDescription, CollectionUtils.ToAmounts(planet.PlanetElementData[0].ResourcesProduction),
                new Dictionary<ResourceTypeEnum, int>());
            card.Object.Find<Label>("Group").Text = StringUtils.ToReadableFormatWithSpaces($"{planet.PlanetGroupType}");
            card.SetState(GoalStateEnum.Ready);
            card.Chosen = () => Choose(signal.UID, type);
        });
        _cards.NormalizedPosition = 0;
    }

    private void Choose(string uid, StructureTypeEnum type)
    {
        _signalBus.Fire(new PlanetConfigurationWindowSignal { UID = uid, PlanetType = type });
        _signalBus.Fire(WindowSignal.Close(WindowTypeEnum.PlanetTypeSelectionWindow));
    }
}
