namespace Corvamere.Sounds;

internal sealed partial class Sound
{
    // Delays in samples. They have no common factor, so that the echoes never coincide.
    private static readonly int[] Walls = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];

    private static readonly int[] Smears = [149, 211, 331, 463];

    /// <summary>
    /// Adds the echo of a hall, made of eight delays that feed each other. High notes fade first. A ring is played twice, so that its end still echoes in its
    /// beginning.
    /// </summary>
    /// <param name="seconds">Seconds until an echo is 60 dB softer.</param>
    /// <param name="db">Loudness of the echo relative to the sound.</param>
    /// <param name="air">Frequency in hertz above which the air absorbs sound.</param>
    public Sound Room(double seconds, double db, double size = 1, double air = 5000)
    {
        var lines = Walls.Select(wall => new float[(int)(wall * size)]).ToArray();
        var decay = lines.Select(line => Math.Pow(10, -3 * line.Length / (seconds * Rate))).ToArray();
        var damped = new double[lines.Length];
        var taps = new double[lines.Length];
        var keep = Math.Exp(-Math.Tau * air / Rate);
        if (!IsRing) Grow(Length + (int)(seconds * Rate));
        var late = (int)(0.012 * size * Rate);
        var input = Copy().High(220).Smear(); // Echoes of low notes would sound muddy.
        var wet = Channels.Select(_ => new float[Length]).ToArray();
        for (var pass = IsRing ? 0 : 1; pass < 2; pass++)
        {
            for (var i = 0; i < Length; i++)
            {
                var at = i + pass * Length;
                var sum = 0.0;
                for (var l = 0; l < lines.Length; l++)
                {
                    damped[l] = lines[l][at % lines[l].Length] * (1 - keep) + damped[l] * keep;
                    sum += taps[l] = damped[l] * decay[l];
                }

                for (var l = 0; l < lines.Length; l++)
                {
                    var entering = At(input.Channels[l % Channels.Length], i - late) * 0.35;
                    lines[l][at % lines[l].Length] = (float)(entering + taps[l] - sum / 4);
                }

                if (pass == 0) continue;
                for (var c = 0; c < wet.Length; c++) wet[c][i] = (float)(taps[c] - taps[c + 2] + taps[c + 4] - taps[c + 6]);
            }
        }

        return Add(new Sound(wet), db: db);
    }

    /// <summary>Turns each click into a short series of clicks, so that the echo doesn't flutter.</summary>
    private Sound Smear() => Each((samples, channel) =>
    {
        foreach (var delay in Smears)
        {
            var line = new float[delay + 7 * channel];
            for (var pass = IsRing ? 0 : 1; pass < 2; pass++)
            {
                for (var i = 0; i < samples.Length; i++)
                {
                    ref var old = ref line[(i + pass * samples.Length) % line.Length];
                    var output = old - 0.6f * samples[i];
                    old = samples[i] + 0.6f * output;
                    if (pass == 1) samples[i] = output;
                }
            }
        }
    });
}
