using System.Globalization;

namespace Quenvell.Game;

/// <summary>Functions for real time and the player's day, which ends at midnight in the local time zone.</summary>
internal static class WallClock
{
    /// <summary>Current Unix time in whole seconds. Timers use it, so they continue while the game is closed.</summary>
    public static double UnixSeconds(this TimeProvider clock) => clock.GetUtcNow().ToUnixTimeSeconds();

    public static DateTime Today(this TimeProvider clock) => clock.GetLocalNow().Date;

    /// <summary>Returns a date such as "04.05.2026". Letters write theirs like this, too.</summary>
    public static string TellDay(this TimeProvider clock, DateTimeOffset time) =>
        TimeZoneInfo.ConvertTime(time, clock.LocalTimeZone).ToString("dd.MM.yyyy", CultureInfo.InvariantCulture);

    /// <summary>Whole seconds until the next midnight. Days with a change to or from summer time are counted correctly.</summary>
    public static int SecondsToMidnight(this TimeProvider clock)
    {
        var midnight = clock.Today().AddDays(1);
        return (int)(new DateTimeOffset(midnight, clock.LocalTimeZone.GetUtcOffset(midnight)) - clock.GetUtcNow()).TotalSeconds;
    }
}
