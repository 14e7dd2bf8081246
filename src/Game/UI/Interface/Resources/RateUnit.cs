namespace Quenvell.UI;

/// <summary>The period for which windows show a rate: a second, or a longer one if the number would be too small.</summary>
public readonly record struct RateUnit(double Seconds, string Sign)
{
    private static readonly RateUnit[] Units = [new(1, "/s"), new(TimeUtils.SecondsInMinute, "/min"), new(TimeUtils.SecondsInHour, "/h")];

    /// <summary>Returns one unit for all rates, so that they can be compared.</summary>
    /// <param name="rates">Rates per second.</param>
    public static RateUnit For(params double[] rates)
    {
        // Rates below 0.01 per hour count as zero.
        var told = rates.Select(Math.Abs).Where(static rate => rate * TimeUtils.SecondsInHour > 0.01).DefaultIfEmpty(1).Min();
        return Units.FirstOrDefault(unit => told * unit.Seconds >= 1, Units[^1]);
    }

    /// <summary>Returns a text such as "4.5/min", without a sign in front of it.</summary>
    public string Tell(double rate) => NumberUtils.ToShortScale(Math.Abs(rate) * Seconds) + Sign;
}
