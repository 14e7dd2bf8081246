namespace Quenvell.UI;

/// <summary>The right side of the HUD.</summary>
public sealed class RightMenuController : SideMenuController
{
    protected override PlayerHoldEnum Side => PlayerHoldEnum.RightMenu;

    protected override void Enabled()
    {
        base.Enabled();
        SignalBus.Subscribe<HideRightMenuSignal>(OnHideRightMenuSignal, WhileEnabled);
    }

    private void OnHideRightMenuSignal(HideRightMenuSignal signal) => Hide(signal.HideRightMenu);
}
