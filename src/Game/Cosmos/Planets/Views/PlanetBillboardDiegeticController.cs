namespace Quenvell.UI;

/// <summary>
/// Billboard of the planet or free orbit that the player is near. It leads to the design of a planet, finishes a planet at once, or shows what the planet
/// yields, or its people once somebody lives there.
/// </summary>
public sealed class PlanetBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly Label _planetType = null!;
    [Content] private readonly Button _configurationState = null!;
    [Content] private readonly TimerPanel _buildState = null!;
    [Content] private readonly Widget _lifeState = null!;
    [Content] private readonly CycleYield _gain = null!;
    [Content] private readonly Button _buttonProduction = null!;
    [Content] private readonly Button _buttonCivilization = null!;

    [Service] private readonly PlanetManager _planets = null!;
    [Service] private readonly PlanetMediator _places = null!;
    [Service] private readonly CivilizationManager _civilizations = null!;
    [Service] private readonly PlanetVisit _visit = null!;

    protected override void Created()
    {
        base.Created();
        _configurationState.Clicked += Visit;
        _buttonCivilization.Clicked += Visit;
        _buttonProduction.Clicked += () => SignalBus.Fire(new PlanetProductionWindowSignal { UID = UID });
        SignalBus.Subscribe<SpaceActivateLayerSignal>(Hide, Object.Lifetime);
        SignalBus.Subscribe<ChangeLayerSignal>(Hide, Object.Lifetime);
    }

    protected override Vector3? FindPlace(string uid) => _places.GetCurrentPlanetPosition(uid);

    protected override void Enabled()
    {
        SignalBus.Subscribe<PlanetStateModifySignal>(Refresh, WhileEnabled);
        SignalBus.Subscribe<CreateCivilizationSignal>(Refresh, WhileEnabled);
        SignalBus.Subscribe<UpdateResourceViewsSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    /// <summary>Moves the billboard with its planet.</summary>
    protected override void Updated()
    {
        if (_places.GetCurrentPlanetPosition(UID) is not { } place) return;
        Object.Get<Pin>()!.Point = place;
    }

    private void Refresh()
    {
        if (_planets.GetDataFromSave(UID) is not { } planet) return;
        _title.Text = planet.IsSlot ? "A free orbit" : _planets.GetFullName(planet);
        var people = _civilizations.GetDataFromSave(UID);
        _planetType.Text = planet.IsSlot ? "Room for a new planet" : people is null ? _planets.GetTitle(planet) : _civilizations.NameOf(people);
        _configurationState.Active = planet.IsSlot;
        _buildState.Object.Active = planet.CurrentPlanetState == PlanetStateEnum.Build;
        _buildState.Show(planet.UID, CompletedActionTypeEnum.PlanetBuild);
        _lifeState.Active = planet.CurrentPlanetState == PlanetStateEnum.Production;
        if (people is null) _gain.Show("Every", _planets.GetCycleTime(planet), _planets.GetCategory(planet)?.ResourcesProduction ?? []);
        else if (_civilizations.GetCycles().FirstOrDefault(cycle => cycle.UID == UID) is { } gifts) _gain.Show("Its people, every", gifts.Seconds, gifts.Yield);
        _buttonCivilization.Find<Label>("Text").Text = people is null ? "Settle" : "Civilization";
    }

    private void Visit()
    {
        if (_planets.GetDataFromSave(UID) is { } planet) _visit.Begin(planet);
    }
}
