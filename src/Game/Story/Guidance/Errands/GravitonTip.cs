namespace Quenvell.Game;

/// <summary>
/// Lets the advice to improve a graviton rest once the player has followed or ignored it. There nearly always is another cheap upgrade, so it would never end.
/// </summary>
public sealed class GravitonTip(SignalBus signalBus, GameTime time, Lifetime lifetime) : IInitializable
{
    private const double SecondsToFollow = 120;
    private const double SecondsToRest = 20 * 60;

    private double _end = double.NegativeInfinity;

    public bool IsDue => time.Elapsed < _end || time.Elapsed >= _end + SecondsToRest;

    public void Initialize() => signalBus.Subscribe<GravitonUpgradeElementSignal>(() => _end = time.Elapsed, lifetime);

    /// <summary>Called while the player is led to a graviton.</summary>
    public void NoteGiven()
    {
        if (time.Elapsed >= _end + SecondsToRest) _end = time.Elapsed + SecondsToFollow;
    }
}
