namespace Corvamere.Sounds;

internal sealed partial class Sound
{
    private const int TunedEvery = 16;

    public Sound Low(Curve hertz, double q = 0.7) => Filter(hertz, q, (_, _, low) => low);

    public Sound High(Curve hertz, double q = 0.7) => Filter(hertz, q, (input, band, low) => input - band - low);

    public Sound Band(Curve hertz, double q = 1) => Filter(hertz, q, (_, band, _) => band);

    /// <summary>
    /// A state-variable filter, which stays stable while its frequency changes. A ring passes through it twice, so that the filter starts in the state in which
    /// it ends.
    /// </summary>
    private Sound Filter(Curve hertz, double q, Func<double, double, double, double> output) => Each((samples, _) =>
    {
        double first = 0, second = 0, edge = 0, damping = 0;
        for (var pass = IsRing ? 0 : 1; pass < 2; pass++)
        {
            for (var i = 0; i < samples.Length; i++)
            {
                if (i % TunedEvery == 0)
                {
                    edge = Math.Tan(Math.PI * Math.Clamp(hertz[i / (double)Rate], 10, Rate * 0.45) / Rate);
                    damping = 1 / (1 + edge * (edge + 1 / q));
                }

                var input = samples[i];
                var band = damping * (first + edge * (input - second));
                var low = second + edge * band;
                first = 2 * band - first;
                second = 2 * low - second;
                if (pass == 1) samples[i] = (float)output(input, band / q, low);
            }
        }
    });
}
