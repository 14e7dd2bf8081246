namespace Corvamere.Sounds;

/// <summary>
/// A value over time, in seconds from the start of a sound, such as a pitch, a loudness or the frequency of a filter. The function must not keep state between
/// calls.
/// </summary>
internal readonly struct Curve(Func<double, double> at)
{
    private const int ReckonedEvery = 8;

    public double this[double t] => at(t);

    public static implicit operator Curve(double value) => new(_ => value);

    public static Curve operator *(Curve a, Curve b) => new(t => a[t] * b[t]);

    /// <summary>Rises at once and falls by 60 dB in the given time, like all struck sounds.</summary>
    public static Curve Pluck(double fall, double rise = 0.002) =>
        new(t => t < rise ? Ease(t / rise) : Math.Pow(10, -3 * (t - rise) / fall));

    /// <summary>Fades in and out softly, with the maximum at the given time.</summary>
    public static Curve Swell(double peak, double end) =>
        new(t => t < peak ? Ease(t / peak) : Ease((end - t) / (end - peak)));

    /// <summary>Fades in, stays and fades out.</summary>
    public static Curve Hold(double rise, double end, double fall) =>
        new(t => Ease(t / rise) * Ease((end - t) / fall));

    /// <summary>Slides from one pitch to another and stays there.</summary>
    public static Curve Glide(double from, double to, double seconds) =>
        new(t => from * Math.Pow(to / from, Ease(t / seconds)));

    /// <summary>Changes quickly at first and then more and more slowly, like the pitch of struck skin and wood.</summary>
    public static Curve Drop(double from, double to, double half) =>
        new(t => to + (from - to) * Math.Pow(0.5, t / half));

    /// <summary>Swings around 1.</summary>
    public static Curve Wobble(double depth, double hertz, double phase = 0) =>
        new(t => 1 + depth * Math.Sin(Math.Tau * (hertz * t + phase)));

    /// <summary>Swings around 1 this many times in a ring, so that the ring has no seam.</summary>
    public static Curve Turns(double depth, int turns, double ring, double phase = 0) => Wobble(depth, turns / ring, phase + turns * 0.17);

    /// <summary>Swings around a pitch by this many octaves up and down.</summary>
    public static Curve Sweep(double centre, double octaves, double hertz, double phase = 0) =>
        new(t => centre * Math.Pow(2, octaves * Math.Sin(Math.Tau * (hertz * t + phase))));

    /// <summary>A smooth step from 0 to 1.</summary>
    public static double Ease(double x) => x <= 0 ? 0 : x >= 1 ? 1 : 0.5 - 0.5 * Math.Cos(Math.PI * x);

    /// <summary>Returns the values for this many samples. Every eighth value is calculated, the others are interpolated.</summary>
    public double[] Over(int samples)
    {
        var values = new double[samples];
        var from = 0.0;
        var to = this[0];
        for (var i = 0; i < samples; i++)
        {
            var part = i % ReckonedEvery;
            if (part == 0) (from, to) = (to, at((i + ReckonedEvery) / (double)Sound.Rate));
            values[i] = from + (to - from) * part / ReckonedEvery;
        }

        return values;
    }
}
