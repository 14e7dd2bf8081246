namespace Quenvell.Game;

/// <summary>Tells how far gravitons are on the way to their next beat.</summary>
public sealed class GravitonCycle(TimeManager timers, TimeProvider clock)
{
    /// <summary>From 0 to 1, without the steps of the timers, which count whole seconds.</summary>
    public float At(GravitonData graviton)
    {
        if (timers.GetTimeDataByGUIDAndCompletedActionType(graviton.UID, CompletedActionTypeEnum.GravitonCollect) is not { } timer) return 0;
        var now = clock.GetUtcNow().ToUnixTimeMilliseconds() / 1000.0;

        // It ends with the first whole second that is later.
        return (float)Math.Clamp((now - timer.TimestampStart) / (Math.Floor(timer.TimestampEnd) + 1 - timer.TimestampStart), 0, 1);
    }
}
