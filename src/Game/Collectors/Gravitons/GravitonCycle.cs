namespace Quenvell.Game;

/// <summary>Tells how far a graviton is on the way to its next beat, at which it takes in the particles around it.</summary>
public sealed class GravitonCycle(TimeManager timers, TimeProvider clock)
{
    private double Now => clock.GetUtcNow().ToUnixTimeMilliseconds() / 1000.0;

    /// <summary>Returns the progress from 0 to 1. This is finer than the timers, which count whole seconds.</summary>
    public float At(GravitonData graviton) =>
        Find(graviton) is { } timer ? (float)Math.Clamp((Now - timer.TimestampStart) / (EndOf(timer) - timer.TimestampStart), 0, 1) : 0;

    /// <summary>A timer ends at the first whole second after its end time.</summary>
    private static double EndOf(TimeData timer) => Math.Floor(timer.TimestampEnd) + 1;

    private TimeData? Find(GravitonData graviton) => timers.GetTimeDataByGUIDAndCompletedActionType(graviton.UID, CompletedActionTypeEnum.GravitonCollect);
}
