namespace Quenvell.Game;

/// <summary>
/// Saves the time every ten seconds while the player is here, and at once when they leave. An absence lasts from the last saved time until it is paid, so
/// nothing is saved while an absence waits to be paid.
/// </summary>
public sealed class Offline(OfflineManager manager, TimeManager timers, GameTime time, SignalBus signalBus, Lifetime lifetime) : IInitializable, ITickable
{
    private const float SecondsBetweenNotes = 10;

    private float _sinceNote;

    public void Initialize()
    {
        signalBus.Subscribe<GamePauseSignal>(OnPaused, lifetime);
        signalBus.Subscribe<GameResumeSignal>(() => signalBus.Fire<AFKSignal>(), lifetime);
    }

    public void Tick()
    {
        if (!manager.IsOfflineCalculated || (_sinceNote += time.Delta) < SecondsBetweenNotes) return;
        _sinceNote = 0;
        timers.SetLastTimePlayerActivity(force: false);
    }

    private void OnPaused(GamePauseSignal signal)
    {
        if (manager.IsOfflineCalculated) timers.SetPlayerLeft(signal.Since);
    }
}
