using System.Numerics;

namespace Corvamere.Sounds;

/// <summary>Divides the power of a sound into bands of a third of an octave, from 25 Hz to 20 kHz.</summary>
internal static class Spectrum
{
    private const int BandCount = 30, DeepBands = 2, HighBands = 3, Short = 1024, Long = 8192;

    /// <summary>Returns the shares of the power below 40 Hz and above 12 kHz in decibels, and its centre in hertz.</summary>
    public static (double Deep, double High, double Centre) Balance(Sound sound)
    {
        var moments = Moments(sound, Long);
        var bands = Enumerable.Range(0, BandCount).Select(band => moments.Sum(moment => moment[band]) + 1e-15).ToArray();
        var all = bands.Sum();
        return (10 * Math.Log10(bands[..DeepBands].Sum() / all), 10 * Math.Log10(bands[^HighBands..].Sum() / all),
            25 * Math.Pow(2, bands.Select((power, band) => power * band).Sum() / all / 3));
    }

    /// <summary>Returns the level that each band of the music exceeds for a twentieth of the time.</summary>
    public static double[] Fullest(Sound music)
    {
        var moments = Moments(music, Short);
        return [.. Enumerable.Range(0, BandCount).Select(band => moments.Select(moment => moment[band]).Order().ElementAt(moments.Length * 19 / 20))];
    }

    /// <summary>Returns by how many decibels the clearest band of an effect exceeds loud music and the noise of a quiet room.</summary>
    public static double Above(Sound effect, double[] music)
    {
        const double room = 1e-6;
        var loudest = Moments(effect, Short).MaxBy(moment => moment.Sum())!;
        return loudest.Select((power, band) => 10 * Math.Log10(power / (music[band] + room))).Max();
    }

    private static double[][] Moments(Sound sound, int size)
    {
        var window = Enumerable.Range(0, size).Select(i => Ease(2.0 * i / size) * Ease(2 - 2.0 * i / size)).ToArray();
        return [.. Enumerable.Range(0, Math.Max(1, (sound.Length - size / 2) / (size / 2))).Select(n => Bands(sound, n * size / 2, window))];
    }

    private static double[] Bands(Sound sound, int start, double[] window)
    {
        var size = window.Length;
        var bands = new double[BandCount];
        foreach (var channel in sound.Channels)
        {
            var x = new Complex[size];
            for (var i = 0; i < size && start + i < channel.Length; i++) x[i] = channel[start + i] * window[i];
            Transform(x);
            for (var i = 1; i < size / 2; i++)
            {
                var band = (int)Math.Round(3 * Math.Log2(i * (double)Sound.Rate / size / 25));
                var strength = x[i].Magnitude / size;
                if (band is >= 0 and < BandCount) bands[band] += strength * strength * 8 / sound.Channels.Length;
            }
        }

        return bands;
    }

    /// <summary>The fast Fourier transform, in place. The length must be a power of two.</summary>
    private static void Transform(Complex[] x)
    {
        for (int i = 1, j = 0; i < x.Length; i++)
        {
            var bit = x.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1) j ^= bit;
            j ^= bit;
            if (i < j) (x[i], x[j]) = (x[j], x[i]);
        }

        for (var size = 2; size <= x.Length; size *= 2)
        {
            var turn = Complex.FromPolarCoordinates(1, -Math.Tau / size);
            for (var from = 0; from < x.Length; from += size)
            {
                var w = Complex.One;
                for (var i = from; i < from + size / 2; i++, w *= turn)
                {
                    var a = x[i];
                    var b = x[i + size / 2] * w;
                    x[i] = a + b;
                    x[i + size / 2] = a - b;
                }
            }
        }
    }
}
