namespace Quenvell.UI;

/// <summary>The time for which windows tell a rate: a second, or the next longer one in which it says something.</summary>
public readonly record struct RateUnit(double Seconds, string Sign)
{
    private static readonly RateUnit[] Units = [new(1, "/s"), new(TimeUtils.SecondsInMinute, "/min"), new(TimeUtils.SecondsInHour, "/h")];

    /// <summary>One for all of them, so that they can be compared.</summary>
    /// <param name="rates">For a second each.</param>
    public static RateUnit For(params double[] rates)
    {
        // Less than one in a hundred hours is nothing.
        var told = rates.Select(Math.Abs).Where(static rate => rate * TimeUtils.SecondsInHour > 0.01).DefaultIfEmpty(1).Min();
        return Units.FirstOrDefault(unit => told * unit.Seconds >= 1, Units[^1]);
    }

    /// <summary>"4.5/min", without a sign before it.</summary>
    public string Tell(double rate) => NumberUtils.ToShortScale(Math.Abs(rate) * Seconds) + Sign;
}
