namespace Quenvell.UI;

/// <summary>
/// Makes the ring with the player's level shine while gifts of the level pass wait. A press then takes them all; otherwise it opens the level pass.
/// </summary>
public sealed class LevelGifts : WidgetComponent<Button>
{
    [Service] private readonly LevelPassManager _levelPass = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        Object.Get<GenericInGameUIButton>()!.Shortcut = TryTake;
        _signalBus.Subscribe<ClaimLevelPassSignal>(Refresh, Object.Lifetime);
        _signalBus.Subscribe<LevelUpSignal>(Refresh, Object.Lifetime);
        Refresh();
    }

    private void Refresh() => Object.Get<GenericInGameUIButton>()!.Wear(_levelPass.IsAnyReady ? "hud.level.ready" : "hud.level");

    private bool TryTake()
    {
        var gifts = _levelPass.SumReady();
        if (gifts.Count == 0) return false;
        _levelPass.ClaimAll();
        _signalBus.PlaySound(AudioClipTypeEnum.CollectRewards);
        _signalBus.Fire(new UIFXPlayRewardSignal { Resources = [.. gifts.Keys], EmitterRect = Widget });
        return true;
    }
}
