namespace Quenvell.UI;

/// <summary>The left side of the HUD. Also plays a sound when a booster ends.</summary>
public sealed class LeftMenuController : SideMenuController
{
    protected override PlayerHoldEnum Side => PlayerHoldEnum.LeftMenu;

    protected override void Enabled()
    {
        base.Enabled();
        SignalBus.Subscribe<UpdateTimeSignal>(OnUpdateTimeSignal, WhileEnabled);
    }

    private void OnUpdateTimeSignal(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.Boost) SignalBus.PlaySound(AudioClipTypeEnum.BoosterDown);
    }
}
