namespace Quenvell.Game;

/// <summary>Tells how far gravitons are on the way to their next beat.</summary>
public sealed class GravitonCycle(TimeManager timers, TimeProvider clock)
{
    private double Now => clock.GetUtcNow().ToUnixTimeMilliseconds() / 1000.0;

    /// <summary>From 0 to 1, without the steps of the timers, which count whole seconds.</summary>
    public float At(GravitonData graviton) =>
        Find(graviton) is { } timer ? (float)Math.Clamp((Now - timer.TimestampStart) / (EndOf(timer) - timer.TimestampStart), 0, 1) : 0;

    /// <summary>Whole seconds until then.</summary>
    public int SecondsLeft(GravitonData graviton) => Find(graviton) is { } timer ? (int)Math.Ceiling(Math.Max(0, EndOf(timer) - Now)) : 0;

    /// <summary>It ends with the first whole second that is later.</summary>
    private static double EndOf(TimeData timer) => Math.Floor(timer.TimestampEnd) + 1;

    private TimeData? Find(GravitonData graviton) => timers.GetTimeDataByGUIDAndCompletedActionType(graviton.UID, CompletedActionTypeEnum.GravitonCollect);
}
