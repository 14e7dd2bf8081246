namespace Quenvell.UI;

/// <summary>Hides one side of the HUD while somebody holds it, and brings it back a moment later.</summary>
public abstract class SideMenuController : SceneComponent
{
    [Content] private readonly SceneObject _container = null!;

    private PlayerHolds _holds = null!;
    private GameTime _time = null!;
    private float _secondsToShow;

    protected SignalBus SignalBus { get; private set; } = null!;

    protected abstract PlayerHoldEnum Side { get; }

    /// <summary>Game seconds until the menu is back.</summary>
    public float EnableDelay { get; set; } = 0.3f;

    public void Init(PlayerHolds holds, SignalBus signalBus, GameTime time) => (_holds, SignalBus, _time) = (holds, signalBus, time);

    /// <summary>It may have been on its way back when the whole HUD went.</summary>
    protected override void Enabled() => _container.Active = !_holds.IsHeld(Side);

    protected override void Updated()
    {
        if (_holds.IsHeld(Side)) (_container.Active, _secondsToShow) = (false, EnableDelay);
        else if (!_container.Active && (_secondsToShow -= _time.Delta) <= 0) _container.Active = true;
    }
}
