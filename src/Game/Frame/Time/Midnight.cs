using System.Globalization;

namespace Quenvell.Game;

/// <summary>Functions for the player's day, which ends at midnight in the local time zone.</summary>
internal static class Midnight
{
    public static DateTime Today(this TimeProvider clock) => clock.GetLocalNow().Date;

    /// <summary>Describes the time after so many seconds, such as "today at 19:05", or only "tomorrow" for midnight.</summary>
    public static string TellMoment(this TimeProvider clock, double seconds)
    {
        var end = clock.GetUtcNow().AddSeconds(Math.Min(seconds, int.MaxValue) + TimeUtils.SecondsInMinute / 2.0); // Rounds to the nearest minute.
        var moment = TimeZoneInfo.ConvertTime(end, clock.LocalTimeZone);
        var day = (moment.Date - clock.Today()).Days switch { 0 => "today", 1 => "tomorrow", var days => $"in {days} days" };
        return moment.TimeOfDay < TimeSpan.FromMinutes(1) ? day : string.Create(CultureInfo.InvariantCulture, $"{day} at {moment:HH:mm}");
    }

    /// <summary>Describes the time after so many seconds without promising too much, such as "this evening" or "tomorrow morning".</summary>
    public static string TellPartOfDay(this TimeProvider clock, double seconds)
    {
        var night = TimeSpan.FromHours(5); // Until then it is still the night of the day before.
        var now = clock.GetLocalNow();
        var moment = now.AddSeconds(Math.Min(seconds, int.MaxValue)).DateTime - night;
        var part = moment.Hour switch { < 7 => "morning", < 12 => "afternoon", < 17 => "evening", _ => "night" };
        return (moment.Date - (now.DateTime - night).Date).Days switch
        {
            0 => part == "night" ? "tonight" : $"this {part}",
            1 => $"tomorrow {part}",
            var days => $"in {days} days",
        };
    }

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
