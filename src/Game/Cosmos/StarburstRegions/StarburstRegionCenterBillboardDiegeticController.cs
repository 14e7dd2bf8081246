namespace Quenvell.UI;

/// <summary>
/// Lets the player configure a new region, or see what a finished one produces. The region in the middle of the galaxy uses the billboard of the singularity
/// instead.
/// </summary>
public sealed class StarburstRegionCenterBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Label _title = null!;
    [Content] private readonly GenericButton _button = null!;
    [Content] private readonly CycleYield _gain = null!;
    [Content] private readonly GenericButton _buttonProduction = null!;

    [Service] private readonly StarburstRegionManager _regions = null!;
    [Service] private readonly BlackHoleMediator _blackHoles = null!;
    [Service] private readonly StarMediator _stars = null!;

    private bool IsCentre => _regions.GetDataFromSave(UID) is { StarburstRegionState: StarburstRegionStateEnum.Center };

    protected override void Created()
    {
        base.Created();
        _button.Clicked += () => SignalBus.Fire(new StarburstRegionCenterConfigurationWindowSignal { UID = UID });
        _buttonProduction.Clicked += () => SignalBus.Fire(WindowSignal.Open(WindowTypeEnum.StarburstProductionWindow));
        SignalBus.Subscribe<StarburstRegionCenterBillboardDiegeticActivateSignal>(OnActivate, Object.Lifetime);
        SignalBus.Subscribe<CreateSimplifiedSolarSystemSignal>(Hide, Object.Lifetime);
    }

    protected override void Enabled()
    {
        _title.Text = !IsCentre && _blackHoles.GetDataFromSave(UID) is { } blackHole ? _stars.GetNameOf(blackHole) : "Starburst region";
        (_button.Active, _buttonProduction.Active) = (IsCentre, !IsCentre);
        var cycle = _regions.GetCycles().FirstOrDefault(cycle => cycle.UID == UID);
        _gain.Object.Active = cycle is not null;
        if (cycle is not null) _gain.Show("Its region, every", cycle.Seconds, cycle.Yield);
    }

    protected override Vector3? FindPlace(string uid) => _regions.GetDataFromSave(uid) is { } region
        && (region.StarburstRegionState == StarburstRegionStateEnum.Center || region.WorldPosition.Length() > 0.0001f) ? region.WorldPosition : null;

    private void OnActivate(StarburstRegionCenterBillboardDiegeticActivateSignal signal)
    {
        if (signal.State) Show(signal.UID);
        else Hide();
    }
}
