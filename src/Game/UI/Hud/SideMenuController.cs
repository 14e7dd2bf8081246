namespace Quenvell.UI;

/// <summary>
/// Hides one side of the HUD while a feature holds it, and shows it again a moment later. The menu is faint while its buttons can't be pressed because the
/// guide speaks or the player chooses a place to build.
/// </summary>
public abstract class SideMenuController : SceneComponent
{
    private const float Faint = 0.4f, FadePerSecond = 4;

    [Content] private readonly Widget _container = null!;

    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly ConversationInput _conversation = null!;
    [Service] private readonly StructurePlacement _placement = null!;
    [Service] private readonly GameTime _time = null!;

    private float _secondsToShow;

    [field: Service] protected SignalBus SignalBus { get; } = null!;

    protected abstract PlayerHoldEnum Side { get; }

    /// <summary>Game seconds until the menu is shown again.</summary>
    public float EnableDelay { get; set; } = 0.3f;

    private bool MustWait => _holds.IsHeld(PlayerHoldEnum.Buttons) && (_conversation.IsTalking || _placement.IsRunning);

    /// <summary>The delay may have been running when the whole HUD was hidden.</summary>
    protected override void Enabled() => _container.Active = !_holds.IsHeld(Side);

    protected override void Updated()
    {
        _container.Alpha = _container.Alpha.Toward(MustWait ? Faint : 1, FadePerSecond * _time.Delta);
        if (_holds.IsHeld(Side)) (_container.Active, _secondsToShow) = (false, EnableDelay);
        else if (!_container.Active && (_secondsToShow -= _time.Delta) <= 0) _container.Active = true;
    }
}
