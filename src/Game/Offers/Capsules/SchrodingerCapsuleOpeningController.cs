/*
 * Runs the opening scene as a state machine. PlayNextSequence draws the rewards and waits for
 * knocks; a tap then asks NextStep for the step that fits State. The last knock has the manager
 * take the capsule and pay, after which taps reveal the queued drops one by one. Each step plays
 * its animation and then sets the state for the next tap, or leaves the scene. The drops in the
 * queue are already paid, so the queue serves only for display from then on.
 */
using static Quenvell.Data.SchrodingerCapsuleOpeningAnimationStateTypeEnum;

namespace Quenvell.Game;

/// <summary>
/// Controls the opening of capsules: some knocks, then each reward, then the next capsule or the way back. The last knock already pays all rewards, so the
/// player can leave at any time.
/// </summary>
public sealed class SchrodingerCapsuleOpeningController : SceneComponent
{
    private const float SecondsOfKnock = 0.2f;

    [Content] private readonly SchrodingerCapsuleController _capsule = null!;
    [Content] private readonly SchrodingerCameraController _camera = null!;
    [Content] private readonly SchrodingerCapsuleOpeningUIController _interface = null!;

    [Service] private readonly SchrodingerCapsuleManager _capsules = null!;
    [Service] private readonly SchrodingerCapsuleDrops _drops = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;

    private Queue<BaseDropRewardData> _dropQueue = new();
    private BaseDropRewardData? _currentItem;
    private int _tapCount;

    /// <summary>
    /// With 3, the first two knocks return to TapToOpen and the third opens the capsule.
    /// </summary>
    public int TapsToOpen { get; set; } = 3;

    public SchrodingerCapsuleOpeningAnimationStateTypeEnum State { get; private set; }

    protected override void Created() => _interface.TappedOnBackground += OnBackgroundTap;

    protected override void Started() => PlayNextSequence();

    private void PlayNextSequence()
    {
        _dropQueue = new Queue<BaseDropRewardData>(_drops.Draw(_capsules.CurrentCapsuleType));
        // A capsule without rewards is not opened: the scene closes and the capsule stays in the
        // wallet.
        if (_dropQueue.Count == 0)
        {
            Leave();
            return;
        }

        _tapCount = 0;
        State = TapToOpen;
        _interface.ShowTapToOpenInfo();
        _capsule.Create();
    }

    /// <summary>The drop that the player has just seen flies to its balance.</summary>
    private void OnBackgroundTap()
    {
        if (_currentItem is ResourceDropRewardData { ResourceType: var resource }) _interface.Collect(resource);
        // Cleared so that further taps don't let the same drop fly again.
        _currentItem = null;
        if (NextStep() is { } step) _waits.Start(step);
    }

    /// <summary>
    /// Returns the step without running it, or null while an animation plays. Each step changes
    /// State in its first line, so that a second tap doesn't start it twice.
    /// </summary>
    private Func<Task>? NextStep() => State switch
    {
        TapToOpen => Knock,
        TapToRevealNext => RevealNextDrop,
        PauseAfterLastReveal => GoOnToNextCapsule,
        WaitForCapsuleAnimationBeforeExit => EndAndLeave,
        _ => null,
    };

    private async Task Knock()
    {
        State = TapAnimation;
        _signalBus.PlaySound(AudioClipTypeEnum.SchrodingerCapsuleTap);
        _capsule.Knock();
        _camera.PlayTapToOpen();
        await _waits.Seconds(SecondsOfKnock, Object.Lifetime);
        // The manager gets a copy of the whole queue before any drop is taken out, so all rewards
        // are paid at once. If it refuses, for example because the capsule is gone, nothing is
        // paid and the scene closes.
        if (++_tapCount < TapsToOpen) State = TapToOpen;
        else if (_capsules.TryOpen(_capsules.CurrentCapsuleType, [.. _dropQueue])) await Open();
        else Leave();
    }

    private async Task Open()
    {
        State = CapsuleOpeningAnimation;
        _signalBus.PlaySound(AudioClipTypeEnum.SchrodingerCapsuleOpen);
        _camera.Reset();
        // The queue can't be empty here, because TryOpen refuses an empty list.
        await _capsule.Open(TakeNextDrop());
        OnDropReveal();
    }

    private async Task RevealNextDrop()
    {
        State = RevealAnimation;
        _signalBus.PlaySound(AudioClipTypeEnum.SchrodingerCapsuleDropReveal);
        await _capsule.PlayNext(TakeNextDrop());
        OnDropReveal();
    }

    /// <summary>
    /// The count is shown before the drop is taken out, so it includes that drop: three rewards
    /// show 3, 2, 1. Dequeue throws on an empty queue, so callers must make sure that a drop is
    /// left.
    /// </summary>
    private BaseDropRewardData TakeNextDrop()
    {
        _interface.UpdateCountInfoBox(_dropQueue.Count);
        _currentItem = _dropQueue.Dequeue();
        _interface.SetAndDisplayInfo(_currentItem.DisplayText);
        return _currentItem;
    }

    /// <summary>
    /// Remaining drops come first. The opened capsule has already left the wallet, so the second
    /// test sees just the others.
    /// </summary>
    private void OnDropReveal() =>
        State = _dropQueue.Count > 0 ? TapToRevealNext
            : _capsules.GetFirstAvailableCapsule() != ResourceTypeEnum.None ? PauseAfterLastReveal
            : WaitForCapsuleAnimationBeforeExit;

    private async Task GoOnToNextCapsule()
    {
        State = DestroyCapsule;
        _interface.UpdateCountInfoBox(0);
        // Awaited, because the next sequence creates a capsule anew and would cut off the exit of
        // this one.
        await SendAway();
        PlayNextSequence();
    }

    private async Task EndAndLeave()
    {
        State = WaitForExitScene;
        await SendAway();
        Leave();
    }

    /// <summary>
    /// The text begins to fade at the same time, but the returned task follows the capsule alone.
    /// </summary>
    private Task SendAway()
    {
        _interface.HideDisplayInfo();
        return _capsule.Exit();
    }

    /// <summary>
    /// Sends the same signal as the return button, so both ways out are handled alike.
    /// </summary>
    private void Leave() => _signalBus.Fire(new SchrodingerCapsuleSceneSignal { State = false });
}
