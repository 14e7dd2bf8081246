namespace Corvamere.Sounds;

/// <summary>
/// A mono or stereo sound. It becomes longer when longer sounds are added. A ring keeps its length: in every operation, what runs over its end continues at its
/// beginning, so that a loop has no audible seam.
/// </summary>
internal sealed partial class Sound(params float[][] channels)
{
    public const int Rate = 44100;

    public static Sound Mono => new([[]]);

    public static Sound Stereo => new([[], []]);

    public bool IsRing { get; private init; }

    public float[][] Channels { get; private set; } = channels;

    public int Length => Channels[0].Length;

    public double Seconds => Length / (double)Rate;

    public static Sound Ring(double seconds, int channels = 2) =>
        new([.. Enumerable.Range(0, channels).Select(_ => new float[(int)Math.Round(seconds * Rate)])]) { IsRing = true };

    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);

    /// <summary>Turns the sound into a ring. Noise must be closed before it is filtered, otherwise the seam clicks.</summary>
    public Sound Closed() => new(Channels) { IsRing = true };

    public Sound Copy() => new([.. Channels.Select(channel => (float[])channel.Clone())]) { IsRing = IsRing };

    /// <summary>Mixes another sound into this one.</summary>
    /// <param name="at">Seconds from the start.</param>
    /// <param name="db">Decibels by which the other sound becomes louder or softer.</param>
    /// <param name="pan">Position from -1 (left) to 1 (right).</param>
    public Sound Add(Sound other, double at = 0, double db = 0, double pan = 0)
    {
        var start = (int)Math.Round(at * Rate);
        if (!IsRing) Grow(start + other.Length);
        for (var c = 0; c < Channels.Length; c++)
        {
            var side = Channels.Length == 1 ? 1 : Math.Sqrt(2) * Math.Sin(Math.PI / 4 * (1 + (c == 0 ? -pan : pan)));
            var gain = (float)(Gain(db) * side);
            var from = other.Channels[c % other.Channels.Length];
            var to = Channels[c];
            for (var i = 0; i < from.Length; i++) to[IsRing ? Wrap(start + i) : start + i] += gain * from[i];
        }

        return this;
    }

    public Sound Times(Curve loudness) => Each((samples, _) =>
    {
        var gains = loudness.Over(samples.Length);
        for (var i = 0; i < samples.Length; i++) samples[i] *= (float)gains[i];
    });

    public Sound Louder(double db) => Times(Gain(db));

    /// <summary>Rounds off the peaks, which makes the sound warmer and denser.</summary>
    public Sound Soften(double drive) => Each((samples, _) =>
    {
        for (var i = 0; i < samples.Length; i++) samples[i] = (float)(Math.Tanh(samples[i] * drive) / drive);
    });

    /// <summary>Ends the sound where it becomes inaudible, with a short fade to avoid a click.</summary>
    public Sound Trimmed()
    {
        const double inaudible = 1 / 2000.0, fade = 0.02;
        var peak = Channels.Max(channel => channel.Max(Math.Abs));
        var last = 1 + Channels.Max(channel => Array.FindLastIndex(channel, x => Math.Abs(x) > peak * inaudible));
        Channels = [.. Channels.Select(channel => channel[..last])];
        return Times(new Curve(t => Ease(((last - 1) / (double)Rate - t) / fade)));
    }

    private int Wrap(int i) => (i %= Length) < 0 ? i + Length : i;

    private void Grow(int length)
    {
        if (length <= Length) return;
        for (var c = 0; c < Channels.Length; c++) Array.Resize(ref Channels[c], length);
    }

    private Sound Each(Action<float[], int> change)
    {
        for (var c = 0; c < Channels.Length; c++) change(Channels[c], c);
        return this;
    }
}
