namespace Quenvell.UI;

/// <summary>Shows or hides the whole HUD, and locks or unlocks its buttons. Each button keeps its own state in the meantime.</summary>
public sealed class InGameUIController : WidgetComponent
{
    private const float SecondsToReturn = 0.5f;

    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly Tweens _tweens = null!;

    protected override void Created()
    {
        _holds.Follow(PlayerHoldEnum.Buttons, isHeld => Widget.Interactable = !isHeld, Object.Lifetime);
        _holds.Follow(PlayerHoldEnum.Hud, Show, Object.Lifetime);
    }

    private void Show(bool isHeld)
    {
        Object.Active = !isHeld;
        if (!isHeld) _tweens.Value(0, 1, SecondsToReturn, alpha => Widget.Alpha = alpha, Object.Lifetime);
    }
}
