namespace Quenvell.UI;

/// <summary>Marks the button of the level pass while a reward waits.</summary>
public sealed class LevelPassShopUIController : SceneComponent
{
    [Content] private readonly SceneObject _exclamationMark = null!;

    [Service] private readonly LevelPassManager _levelPass = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<ClaimLevelPassSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh() => _exclamationMark.Active = _levelPass.IsAnyReady;
}
