namespace Corvamere.Utils;

/// <summary>
/// Durations as the game shows them, and what it costs not to wait for them. What runs down, will or has is a clock, "01:20:00"; how long
/// something works is told in units, "1h 20m"; and what a sign estimates says so, "about 1h 20m".
/// </summary>
public static class TimeUtils
{
    /// <summary>The most units that the short form shows.</summary>
    public const int ShortFormattedTime = 2;

    public const int SecondsInMinute = 60;
    public const int SecondsInHour = 3600;

    private const int CostOfFirstHour = 10;

    /// <summary>The letters behind the numbers.</summary>
    public enum TimeUnit
    {
        d,
        h,
        m,
        s,
    }

    /// <summary>"1d 1h 1m 1s ": every unit that is not zero.</summary>
    public static string ToFullFormattedTime(int seconds) => Format(seconds, int.MaxValue);

    /// <summary>"1d 1h ": the first units that are not zero.</summary>
    public static string ToShortFormattedTime(int seconds) => Format(seconds, ShortFormattedTime);

    /// <summary>"1h 20m", for how long something takes or has taken: no seconds beside hours. "0s" for no time.</summary>
    public static string ToLength(double seconds)
    {
        var whole = int.CreateSaturating(Math.Max(0, seconds));
        if (whole >= SecondsInHour) whole -= whole % SecondsInMinute;
        return whole == 0 ? "0s" : ToShortFormattedTime(whole).TrimEnd();
    }

    /// <summary>"about 1h 20m", for what is only estimated: no seconds beside minutes.</summary>
    public static string ToRoughTime(double seconds)
    {
        var unit = seconds > SecondsInMinute ? SecondsInMinute : 1;
        return $"about {ToLength(Math.Ceiling(seconds / unit) * unit)}";
    }

    /// <summary>"01:40:00". From a day on the hours go past 23, since a countdown that starts again at zero would lie.</summary>
    public static string ToHoursMinutesSecondsColonSeparatedTime(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds).Duration();
        return $"{(int)time.TotalHours:00}:{time.Minutes:00}:{time.Seconds:00}";
    }

    /// <summary>
    /// The price in <c>Skipits</c> of finishing a timer that has the given seconds left: one, and one more for every
    /// six minutes of the first hour and every quarter of an hour after it.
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
