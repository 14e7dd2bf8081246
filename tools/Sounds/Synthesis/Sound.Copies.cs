namespace Corvamere.Sounds;

internal sealed partial class Sound
{
    /// <summary>Several copies, each a little late by a slowly changing time: one voice becomes a group. The depths stay
    /// alone, since they would only waver.</summary>
    public Sound Chorus(double milliseconds = 6, double hertz = 0.3)
    {
        const int copies = 3;
        if (IsRing) hertz = Math.Max(1, Math.Round(hertz * Seconds)) / Seconds;       // whole turns only
        var heights = Copy().High(280);
        return Each((samples, channel) =>
        {
            var dry = heights.Channels[channel];
            for (var copy = 0; copy < copies; copy++)
            {
                for (var i = 0; i < samples.Length; i++)
                {
                    var turn = Math.Sin(Math.Tau * (hertz * i / Rate + (copy + channel * 0.5) / copies));
                    samples[i] += (float)(Gain(-8) * At(dry, i - milliseconds / 1000 * Rate * (1.6 + copy * 0.7 + turn * 0.5)));
                }
            }
        });
    }

    /// <summary>Repeats that grow softer and change sides.</summary>
    public Sound Echo(double seconds, double db, int times)
    {
        var dry = Copy();
        var swapped = new Sound([.. dry.Channels.Reverse()]);
        for (var n = 1; n <= times; n++) Add(n % 2 == 0 ? dry : swapped, n * seconds, db * n);
        return this;
    }

    /// <summary>A cloud above the sound: short grains of itself, read twice as fast and so an octave higher.</summary>
    public Sound Shimmer(double db, int grainsPerSecond = 14, double grain = 0.35)
    {
        var random = new Random(5);
        var dry = Copy();
        var size = (int)(grain * Rate);
        for (var n = 0; n < Seconds * grainsPerSecond; n++)
        {
            var from = random.Next(Length);
            var to = from + random.Next(Rate / 2);
            Each((samples, channel) =>
            {
                var gain = Gain(db) * (0.4 + 0.6 * ((n + channel) % 2));
                for (var i = 0; i < size && (IsRing || to + i < Length); i++)
                {
                    var loud = gain * Ease(2 - Math.Abs(4.0 * i / size - 2));
                    samples[Wrap(to + i)] += (float)(loud * At(dry.Channels[channel], from + 2.0 * i));
                }
            });
        }

        return this;
    }

    /// <summary>The value between two samples. Before its start a sound is silent, a ring is not.</summary>
    private float At(float[] samples, double position)
    {
        var i = (int)Math.Floor(position);
        if (IsRing) return Between(samples[Wrap(i)], samples[Wrap(i + 1)]);
        return i < 0 || i + 1 >= samples.Length ? 0 : Between(samples[i], samples[i + 1]);

        float Between(float a, float b) => a + (float)(position - i) * (b - a);
    }
}
