namespace Corvamere.Sounds;

/// <summary>A value over time, in seconds from the start of a sound: a pitch, a loudness, a filter's edge. It must not
/// remember what it was asked before.</summary>
internal readonly struct Curve(Func<double, double> at)
{
    private const int ReckonedEvery = 8;

    public double this[double t] => at(t);

    public static implicit operator Curve(double value) => new(_ => value);

    public static Curve operator *(Curve a, Curve b) => new(t => a[t] * b[t]);

    /// <summary>Rises at once and falls by 60 dB in the given time: everything that is struck.</summary>
    public static Curve Pluck(double fall, double rise = 0.002) =>
        new(t => t < rise ? Ease(t / rise) : Math.Pow(10, -3 * (t - rise) / fall));

    /// <summary>Comes and goes softly, with its loudest moment where it is wanted.</summary>
    public static Curve Swell(double peak, double end) =>
        new(t => t < peak ? Ease(t / peak) : Ease((end - t) / (end - peak)));

    /// <summary>Comes, stays and goes.</summary>
    public static Curve Hold(double rise, double end, double fall) =>
        new(t => Ease(t / rise) * Ease((end - t) / fall));

    /// <summary>Slides from one pitch to another and stays there.</summary>
    public static Curve Glide(double from, double to, double seconds) =>
        new(t => from * Math.Pow(to / from, Ease(t / seconds)));

    /// <summary>Falls or rises quickly first and then ever more slowly, as struck skins and wood do.</summary>
    public static Curve Drop(double from, double to, double half) =>
        new(t => to + (from - to) * Math.Pow(0.5, t / half));

    /// <summary>Swings around one.</summary>
    public static Curve Wobble(double depth, double hertz, double phase = 0) =>
        new(t => 1 + depth * Math.Sin(Math.Tau * (hertz * t + phase)));

    /// <summary>Breathes so many times in a ring, and so fits it.</summary>
    public static Curve Turns(double depth, int turns, double ring, double phase = 0) => Wobble(depth, turns / ring, phase + turns * 0.17);

    /// <summary>Swings around a pitch, so many octaves up and down.</summary>
    public static Curve Sweep(double centre, double octaves, double hertz, double phase = 0) =>
        new(t => centre * Math.Pow(2, octaves * Math.Sin(Math.Tau * (hertz * t + phase))));

    /// <summary>A soft step from 0 to 1.</summary>
    public static double Ease(double x) => x <= 0 ? 0 : x >= 1 ? 1 : 0.5 - 0.5 * Math.Cos(Math.PI * x);

    /// <summary>The values for so many samples: every eighth is reckoned, the others lie on the line between.</summary>
    public double[] Over(int samples)
    {
        var values = new double[samples];
        var (from, to) = (0.0, this[0]);
        for (var i = 0; i < samples; i++)
        {
            var part = i % ReckonedEvery;
            if (part == 0) (from, to) = (to, at((i + ReckonedEvery) / (double)Sound.Rate));
            values[i] = from + (to - from) * part / ReckonedEvery;
        }

        return values;
    }
}
