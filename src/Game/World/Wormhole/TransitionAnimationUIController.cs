namespace Quenvell.UI;

/// <summary>
/// Covers the whole screen, fires <see cref="TransitionSignalTriggerSignal"/> when nothing is visible any more, and uncovers the screen again.
/// </summary>
public sealed class TransitionAnimationUIController : SceneComponent
{
    private const double CoverSeconds = 0.7;
    private const double TriggerDelay = 1;
    private const double ClearSeconds = 0.6;

    [Content] private readonly Widget _cover = null!;

    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly Waits _waits = null!;
    [Service] private readonly Tweens _tweens = null!;

    private Lifetime _transition = new();

    protected override void Created() => _signalBus.Subscribe<TransitionFadeoutStartSignal>(Start, Object.Lifetime);

    protected override void Destroyed() => _transition.End();

    /// <summary>Another start during a transition begins again, so the signal is only fired once.</summary>
    private void Start()
    {
        _transition.End();
        _transition = new Lifetime();
        _waits.Start(() => Play(_transition));
    }

    private async Task Play(Lifetime transition)
    {
        _cover.Active = true;
        Fade(1, CoverSeconds, transition);
        await _waits.Seconds(TriggerDelay, transition);
        _signalBus.Fire<TransitionSignalTriggerSignal>();
        Fade(0, ClearSeconds, transition);
        await _waits.Seconds(ClearSeconds, transition);
        _cover.Active = false;
    }

    private void Fade(float alpha, double seconds, Lifetime transition) =>
        _tweens.Value(_cover.Alpha, alpha, seconds, value => _cover.Alpha = value, transition);
}
