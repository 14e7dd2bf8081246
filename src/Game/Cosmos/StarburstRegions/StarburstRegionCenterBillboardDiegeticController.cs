namespace Quenvell.UI;

/// <summary>
/// Lets the player configure a new region, or see what a finished one produces. The region in the middle of the galaxy uses the billboard of the singularity
/// instead.
/// </summary>
public sealed class StarburstRegionCenterBillboardDiegeticController : BillboardDiegetic
{
    [Content] private readonly Button _button = null!;
    [Content] private readonly Button _buttonProduction = null!;

    [Service] private readonly StarburstRegionManager _regions = null!;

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
        _button.Active = _regions.GetDataFromSave(UID) is { StarburstRegionState: StarburstRegionStateEnum.Center };
        _buttonProduction.Active = !_button.Active;
    }

    protected override Vector3? FindPlace(string uid) => _regions.GetDataFromSave(uid) is { } region
        && (region.StarburstRegionState == StarburstRegionStateEnum.Center || region.WorldPosition != Vector3.Zero) ? region.WorldPosition : null;

    private void OnActivate(StarburstRegionCenterBillboardDiegeticActivateSignal signal)
    {
        if (signal.State) Show(signal.UID);
        else Hide();
    }
}
