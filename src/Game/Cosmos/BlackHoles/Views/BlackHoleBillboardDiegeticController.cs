namespace Quenvell.UI;

/// <summary>
/// Leads to the growth of a black hole and to the production around it, until its region produces by itself. The first black hole stands at the singularity.
/// </summary>
public sealed class BlackHoleBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Button _button = null!;
    [Content] private readonly Button _buttonProduction = null!;

    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly StarburstRegionMediator _regions = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly PlanetMediator _planets = null!;

    protected override void Created()
    {
        base.Created();
        _button.Clicked += () => SignalBus.Fire(WindowSignal.Open(WindowTypeEnum.UpgradeOneStepBlackHoleWindow));
        _buttonProduction.Clicked += () => SignalBus.Fire(new SpaceProductionWindowSignal { UID = UID });
        SignalBus.Subscribe<CreateStarburstRegionSignal>(Hide, Object.Lifetime);
    }

    protected override void Enabled() => _buttonProduction.Interactable =
        _planets.GetDataFromSave().Exists(planet => planet.CurrentPlanetState == PlanetStateEnum.Production && _stars.IsAround(UID, planet));

    protected override Vector3? FindPlace(string uid) =>
        _blackHoles.GetDataFromSave(uid) is { } blackHole && _regions.GetDataFromSave(uid) is { StarburstRegionState: not StarburstRegionStateEnum.Small }
            ? blackHole.WorldPosition
            : null;
}
