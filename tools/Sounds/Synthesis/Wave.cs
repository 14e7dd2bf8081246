namespace Corvamere.Sounds;

/// <summary>One period of a tone, as a table that is made from the strengths of its harmonics. This avoids aliasing without a filter.</summary>
internal sealed class Wave(params double[] harmonics)
{
    private const int Size = 4096;

    private readonly float[] _table = Draw(harmonics);

    public static Wave Sine { get; } = new(1);

    /// <summary>Sounds like a soft flute.</summary>
    public static Wave Round { get; } = new(1, 0.22, 0.08, 0.02);

    /// <summary>Sounds like distant strings.</summary>
    public static Wave Warm { get; } = new(1, 0.5, 0.3, 0.16, 0.10, 0.06, 0.03, 0.02);

    /// <summary>Sounds like the bows of string instruments.</summary>
    public static Wave Silk { get; } = new([0, 0, 0.1, .. Enumerable.Range(4, 14).Select(n => 0.5 / n)]);

    /// <summary>Sounds like glass or a clarinet.</summary>
    public static Wave Hollow { get; } = new(1, 0.05, 0.24, 0.02, 0.08, 0.01, 0.03);

    /// <summary>A buzz that is the basis of the guide's voice.</summary>
    public static Wave Throat { get; } = new([.. Enumerable.Range(1, 26).Select(n => 1 / Math.Sqrt(n))]);

    public double At(double phase)
    {
        var x = (phase - Math.Floor(phase)) * Size;
        var i = (int)x;
        return _table[i] + (x - i) * (_table[i + 1] - _table[i]);
    }

    private static float[] Draw(double[] harmonics) =>
        [.. Enumerable.Range(0, Size + 1).Select(i => (float)harmonics.Select((a, n) => a * Math.Sin(Math.Tau * i * (n + 1) / Size)).Sum())];
}
