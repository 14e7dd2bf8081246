namespace Quenvell.UI;

/// <summary>
/// Leads to the growth of a black hole and to what works around it, until its region produces by itself. The first one stands where the singularity speaks.
/// </summary>
public sealed class BlackHoleBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Button _button = null!;
    [Content] private readonly Button _buttonProduction = null!;

    private BlackHoleMediator _blackHoles = null!;
    private StarburstRegionMediator _regions = null!;
    private StarMediator _stars = null!;
    private PlanetMediator _planets = null!;
    private SpaceMediator _space = null!;

    public void Init(BlackHoleMediator blackHoles, StarburstRegionMediator regions, StarMediator stars, PlanetMediator planets, SpaceMediator space) =>
        (_blackHoles, _regions, _stars, _planets, _space) = (blackHoles, regions, stars, planets, space);

    protected override void Created()
    {
        base.Created();
        _button.Clicked += () => SignalBus.Fire(new UpgradeBlackHoleWindowSignal
        {
            WindowType = WindowTypeEnum.UpgradeOneStepBlackHoleWindow, State = true, GalaxySectorData = _space.GetCurrentGalaxySectorData(),
        });
        _buttonProduction.Clicked += () =>
            SignalBus.Fire(new SpaceProductionWindowSignal { WindowType = WindowTypeEnum.SpaceProductionWindow, State = true, UID = UID });
        SignalBus.Subscribe<CreateStarburstRegionSignal>(Hide, Object.Lifetime);
    }

    protected override void Enabled() => _buttonProduction.Interactable =
        _planets.GetDataFromSave().Exists(planet => planet.CurrentPlanetState == PlanetStateEnum.Production && _stars.IsAround(UID, planet));

    protected override void Updated() => ((Widget)Object).Alpha = HidesPlayer ? Faint : 1;

    protected override Vector3? FindPlace(string uid) =>
        _blackHoles.GetDataFromSave(uid) is { } blackHole && _regions.GetDataFromSave(uid) is { StarburstRegionState: not StarburstRegionStateEnum.Small }
            ? blackHole.WorldPosition
            : null;
}
