namespace Quenvell.Game;

/// <summary>
/// Lets the player watch a great event in peace. The interface disappears, and rewards and lessons wait until the end. The player ends it by flying on.
/// </summary>
public sealed class Spectacle(
    Limelight limelight, PlayerHolds holds, CameraModel camera, Waits waits, GameTime time, SignalBus signalBus, Lifetime lifetime)
{
    private const PlayerHoldEnum Held = PlayerHoldEnum.Hud | PlayerHoldEnum.Billboards | PlayerHoldEnum.Labels | PlayerHoldEnum.Gauge;

    /// <param name="who">Owner of the event.</param>
    /// <param name="isSeen">The event ends early when this returns false, such as when the player leaves.</param>
    public void Begin(object who, float seconds, Func<bool> isSeen) => waits.Start(() => Watch(who, time.Elapsed + seconds, isSeen));

    private async Task Watch(object who, double end, Func<bool> isSeen)
    {
        var moment = lifetime.Part();
        limelight.Take(moment);
        holds.Take(who, Held, moment);
        signalBus.Fire(new PlayerForceFieldSetEnabledSignal { IsEnabled = false });
        var hasFlownOn = false;
        camera.WhenPlayerMoves(() => hasFlownOn = true, moment);
        await waits.Until(() => hasFlownOn || time.Elapsed >= end || !isSeen(), moment);
        moment.End();
        signalBus.Fire(new PlayerForceFieldSetEnabledSignal { IsEnabled = true });
    }
}
