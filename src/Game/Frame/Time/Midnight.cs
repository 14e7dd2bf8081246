using System.Globalization;

namespace Quenvell.Game;

/// <summary>The player's day ends at midnight where he is.</summary>
internal static class Midnight
{
    public static DateTime Today(this TimeProvider clock) => clock.GetLocalNow().Date;

    /// <summary>"today at 19:05", "tomorrow at 07:10" or "tomorrow", for what the player looks forward to.</summary>
    public static string TellMoment(this TimeProvider clock, double seconds)
    {
        var end = clock.GetUtcNow().AddSeconds(Math.Min(seconds, int.MaxValue) + TimeUtils.SecondsInMinute / 2.0); // To the nearest minute.
        var moment = TimeZoneInfo.ConvertTime(end, clock.LocalTimeZone);
        var day = (moment.Date - clock.Today()).Days switch { 0 => "today", 1 => "tomorrow", var days => $"in {days} days" };
        return moment.TimeOfDay < TimeSpan.FromMinutes(1) ? day : string.Create(CultureInfo.InvariantCulture, $"{day} at {moment:HH:mm}");
    }

    /// <summary>Whole seconds until the next midnight, on days too that are an hour longer or shorter.</summary>
    public static int SecondsToMidnight(this TimeProvider clock)
    {
        var midnight = clock.Today().AddDays(1);
        return (int)(new DateTimeOffset(midnight, clock.LocalTimeZone.GetUtcOffset(midnight)) - clock.GetUtcNow()).TotalSeconds;
    }
}
