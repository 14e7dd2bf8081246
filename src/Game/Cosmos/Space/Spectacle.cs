namespace Quenvell.Game;

/// <summary>
/// Lets the player watch a great event in peace. The interface disappears, the pilot stays where they are, and rewards and lessons wait until the end.
/// </summary>
public sealed class Spectacle(Limelight limelight, PlayerHolds holds, Waits waits, GameTime time, SignalBus signalBus, Lifetime lifetime)
{
    private const PlayerHoldEnum Held =
        PlayerHoldEnum.Input | PlayerHoldEnum.Hud | PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels | PlayerHoldEnum.Gauge;

    /// <param name="who">Owner of the event.</param>
    /// <param name="isSeen">The event ends early when this returns false, such as when the player leaves.</param>
    public void Begin(object who, float seconds, Func<bool> isSeen) => waits.Start(() => Watch(who, time.Elapsed + seconds, isSeen));

    private async Task Watch(object who, double end, Func<bool> isSeen)
    {
        var moment = lifetime.Part();
        limelight.Take(moment);
        holds.Take(who, Held, moment);
        signalBus.Fire(new PlayerForceFieldSetEnabledSignal { IsEnabled = false });
        await waits.Until(() => time.Elapsed >= end || !isSeen(), moment);
        moment.End();
        signalBus.Fire(new PlayerForceFieldSetEnabledSignal { IsEnabled = true });
    }
}
