namespace Quenvell.UI;

/// <summary>The right side of the HUD, with the menu.</summary>
public sealed class RightMenuController : SideMenuController
{
    [Service] private readonly FeatureScenes _scenes = null!;

    protected override PlayerHoldEnum Side => PlayerHoldEnum.RightMenu;

    protected override void Enabled()
    {
        base.Enabled();
        SignalBus.Subscribe<OpenMenuSignal>(OpenMenu, WhileEnabled);
    }

    /// <summary>While the menu can't be used, the settings open instead, so that the player can always change the volume and quit.</summary>
    private void OpenMenu()
    {
        if (Object.GetInChildren<HudMenu>() is { CanOpen: true } menu) menu.OpenByKey();
        else if (!_scenes.AreShown) SignalBus.Fire(WindowSignal.Open(WindowTypeEnum.GameSettingsWindow));
    }
}
