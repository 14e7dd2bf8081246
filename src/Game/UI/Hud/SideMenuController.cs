namespace Quenvell.UI;

/// <summary>Hides one side of the HUD while a feature holds it, and shows it again a moment later.</summary>
public abstract class SideMenuController : SceneComponent
{
    [Content] private readonly Widget _container = null!;

    [Service] private readonly PlayerHolds _holds = null!;
    [Service] private readonly GameTime _time = null!;

    private float _secondsToShow;

    [field: Service] protected SignalBus SignalBus { get; } = null!;

    protected abstract PlayerHoldEnum Side { get; }

    /// <summary>Game seconds until the menu is shown again.</summary>
    public float EnableDelay { get; set; } = 0.3f;

    /// <summary>The delay may have been running when the whole HUD was hidden.</summary>
    protected override void Enabled() => _container.Active = !_holds.IsHeld(Side);

    protected override void Updated()
    {
        if (_holds.IsHeld(Side)) (_container.Active, _secondsToShow) = (false, EnableDelay);
        else if (!_container.Active && (_secondsToShow -= _time.Delta) <= 0) _container.Active = true;
    }
}
