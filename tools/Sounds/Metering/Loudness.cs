namespace Corvamere.Sounds;

/// <summary>Measures how loud a sound appears.</summary>
internal static class Loudness
{
    private const double Moment = 0.125, Phrase = 3;

    /// <summary>Returns the loudest moment of an effect, or the average of a long ring.</summary>
    public static double Of(Sound sound) => sound.IsRing && sound.Seconds > Phrase
        ? 10 * Math.Log10(Over(sound, Moment).Average(db => Math.Pow(10, db / 10)))
        : Loudest(sound);

    public static double Loudest(Sound sound) => Over(sound, Moment).Max();

    public static double Peak(Sound sound) => 20 * Math.Log10(sound.Channels.Max(channel => channel.Max(Math.Abs)));

    /// <summary>
    /// Loudness in LUFS of each stretch with this length in seconds. Frequencies are weighted as people hear them. A mono sound counts twice, since both
    /// speakers play it.
    /// </summary>
    public static double[] Over(Sound sound, double stretch)
    {
        var heard = sound.Copy().High(38, 0.5);
        heard.Add(heard.Copy().High(620, 0.3), db: -3.5);
        var size = (int)(stretch * Sound.Rate);
        var step = size / 4;
        return [.. Enumerable.Range(0, Math.Max(1, (sound.Length - size) / step + 2)).Select(n =>
            -0.7 + 10 * Math.Log10(1e-12 + heard.Channels.Sum(channel => Power(channel, n * step, size)) * 2 / sound.Channels.Length))];
    }

    private static double Power(float[] samples, int from, int size)
    {
        var sum = 0.0;
        for (var i = from; i < Math.Min(samples.Length, from + size); i++) sum += samples[i] * samples[i];
        return sum / size;
    }
}
