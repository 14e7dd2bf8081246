namespace Quenvell.UI;

/// <summary>Shows or hides the whole HUD, and locks or unlocks its buttons. Each button keeps its own state in the meantime.</summary>
public sealed class InGameUIController : WidgetComponent
{
    private PlayerHolds _holds = null!;

    public void Init(PlayerHolds holds) => _holds = holds;

    protected override void Created()
    {
        _holds.Follow(PlayerHoldEnum.Buttons, isHeld => Widget.Interactable = !isHeld, Object.Lifetime);
        _holds.Follow(PlayerHoldEnum.Hud, isHeld => Object.Active = !isHeld, Object.Lifetime);
    }
}
