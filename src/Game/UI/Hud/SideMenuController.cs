namespace Quenvell.UI;

/// <summary>Hides one side of the HUD at once, and brings it back a moment later. Journeys between layers do so too, unless a tutorial runs.</summary>
public abstract class SideMenuController : SceneComponent
{
    [Content] private readonly SceneObject _container = null!;

    private TutorialManager _tutorialManager = null!;
    private PlayerHolds _holds = null!;
    private Waits _waits = null!;
    private Lifetime _pendingShow = new();
    private bool _isHidden;
    private bool _isTravelling;

    protected SignalBus SignalBus { get; private set; } = null!;

    protected abstract PlayerHoldEnum Side { get; }

    /// <summary>Game seconds until the menu is back.</summary>
    public float EnableDelay { get; set; } = 0.3f;

    public void Init(TutorialManager tutorialManager, PlayerHolds holds, SignalBus signalBus, Waits waits) =>
        (_tutorialManager, _holds, SignalBus, _waits) = (tutorialManager, holds, signalBus, waits);

    protected override void Enabled()
    {
        // It may have been on its way back when the whole HUD went.
        _container.Active = !_isHidden;
        SignalBus.Subscribe<WormholeSignal>(OnTravel, WhileEnabled);
        SignalBus.Subscribe<WormholeAnimationEndSignal>(OnArrival, WhileEnabled);
    }

    protected override void Disabled() => _pendingShow.End();

    protected void Hide(bool isHidden)
    {
        _pendingShow.End();
        _isHidden = isHidden || _holds.IsHeld(Side);
        if (_isHidden) _container.Active = false;
        else _waits.Start(ShowLater);
    }

    private async Task ShowLater()
    {
        _pendingShow = new Lifetime();
        await _waits.Seconds(EnableDelay, _pendingShow);
        _container.Active = true;
    }

    private void OnTravel()
    {
        if (_tutorialManager.IsTutorialStarted) return;
        _isTravelling = true;
        Hide(true);
    }

    private void OnArrival()
    {
        // A lesson may have begun on arrival.
        if (_isTravelling) Hide(false);
        _isTravelling = false;
    }
}
