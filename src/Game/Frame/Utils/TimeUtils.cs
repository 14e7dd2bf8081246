namespace Corvamere.Utils;

/// <summary>Formats durations and calculates the price of skipping them. Countdowns look like "01:20:00", lengths like "1h 20m".</summary>
public static class TimeUtils
{
    /// <summary>Maximum number of units in the short form.</summary>
    public const int ShortFormattedTime = 2;

    public const int SecondsInMinute = 60;
    public const int SecondsInHour = 3600;

    private const int CostOfFirstHour = 10;

    /// <summary>The letters after the numbers.</summary>
    public enum TimeUnit
    {
        d,
        h,
        m,
        s,
    }

    /// <summary>Returns all units that are not zero, such as "1d 1h 1m 1s ".</summary>
    public static string ToFullFormattedTime(int seconds) => Format(seconds, int.MaxValue);

    /// <summary>Returns the first two units that are not zero, such as "1d 1h ".</summary>
    public static string ToShortFormattedTime(int seconds) => Format(seconds, ShortFormattedTime);

    /// <summary>Returns a countdown such as "01:40:00". Days are counted as hours, so the hours can exceed 23.</summary>
    public static string ToHoursMinutesSecondsColonSeparatedTime(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds).Duration();
        return $"{(int)time.TotalHours:00}:{time.Minutes:00}:{time.Seconds:00}";
    }

    /// <summary>
    /// The price in <c>Skipits</c> for finishing a timer at once. It is 1, plus 1 for every six minutes of the first hour and every 15 minutes after it.
    /// </summary>
    public static int CalculateSkipitsCost(double duration) =>
        duration < SecondsInHour
            ? 1 + (int)(duration / (6 * SecondsInMinute))
            : CostOfFirstHour + (int)((duration - SecondsInHour) / (15 * SecondsInMinute));

    private static string Format(int seconds, int units)
    {
        var time = TimeSpan.FromSeconds(seconds);
        (int Count, TimeUnit Unit)[] parts = [(time.Days, TimeUnit.d), (time.Hours, TimeUnit.h), (time.Minutes, TimeUnit.m), (time.Seconds, TimeUnit.s)];
        return string.Concat(parts.Where(part => part.Count > 0).Take(units).Select(part => $"{part.Count}{part.Unit} "));
    }
}
