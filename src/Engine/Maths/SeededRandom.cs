namespace Corvamere.Engine;

/// <summary>Chance that repeats itself: the same seed gives the same numbers, and <see cref="State"/> goes on where it was.</summary>
public sealed class SeededRandom(uint seed)
{
    // All but 0, which would only ever give 0.
    private uint _state = Math.Max(1, Scatter(seed));

    /// <summary>Keep it and set it again to continue the same row of numbers.</summary>
    public uint State
    {
        get => _state;
        set => _state = Math.Max(1, value);
    }

    /// <summary>From 0 to 1, and always the same for the same number: what makes each of many things a little different.</summary>
    public static float Own(int number) => (Scatter((uint)number) >> 8) / (float)(1 << 24);

    public uint Next()
    {
        var number = _state;
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return number;
    }

    /// <summary>A whole number from 0 up to, but without, the end.</summary>
    public int Below(int end) => (int)((ulong)Next() * (uint)end >> 32);

    /// <summary>From 0 up to, but without, 1.</summary>
    public float Part() => (Next() >> 8) / (float)(1 << 24);

    public float Between(float low, float high) => low + (high - low) * Part();

    /// <summary>True in that part of all cases.</summary>
    public bool Chance(float part) => Part() < part;

    public T Pick<T>(IReadOnlyList<T> items) => items[Below(items.Count)];

    public void Shuffle<T>(Span<T> items)
    {
        for (var i = items.Length - 1; i > 0; i--)
        {
            var other = Below(i + 1);
            (items[i], items[other]) = (items[other], items[i]);
        }
    }

    private static uint Scatter(uint seed)
    {
        seed = (seed ^ 61) ^ (seed >> 16);
        seed *= 9;
        seed ^= seed >> 4;
        seed *= 0x27D4EB2D;
        return seed ^ (seed >> 15);
    }
}
