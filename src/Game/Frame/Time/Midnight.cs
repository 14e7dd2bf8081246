namespace Quenvell.Game;

/// <summary>The player's day ends at midnight where he is.</summary>
internal static class Midnight
{
    public static DateTime Today(this TimeProvider clock) => clock.GetLocalNow().Date;

    /// <summary>Whole seconds until the next midnight, on days too that are an hour longer or shorter.</summary>
    public static int SecondsToMidnight(this TimeProvider clock)
    {
        var midnight = clock.Today().AddDays(1);
        return (int)(new DateTimeOffset(midnight, clock.LocalTimeZone.GetUtcOffset(midnight)) - clock.GetUtcNow()).TotalSeconds;
    }
}
