namespace Corvamere.Engine;

/// <summary>A random generator that can be repeated: the same seed gives the same numbers, and a saved <see cref="State"/> continues the sequence.</summary>
public sealed class SeededRandom(uint seed)
{
    // Never 0, because that state only produces zeros.
    private uint _state = Math.Max(1, Scatter(seed));

    /// <summary>Save this value and set it again to continue the same sequence.</summary>
    public uint State
    {
        get => _state;
        set => _state = Math.Max(1, value);
    }

    /// <summary>Returns a number from 0 to 1 that is always the same for the same argument. Use it to make each of many things slightly different.</summary>
    public static float PartOf(int number) => (Scatter((uint)number) >> 8) / (float)(1 << 24);

    public uint Next()
    {
        var number = _state;
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return number;
    }

    /// <summary>Returns an integer from 0 up to, but not including, the end.</summary>
    public int Below(int end) => (int)((ulong)Next() * (uint)end >> 32);

    /// <summary>Returns a number from 0 up to, but not including, 1.</summary>
    public float Part() => (Next() >> 8) / (float)(1 << 24);

    public float Between(float low, float high) => low + (high - low) * Part();

    /// <summary>Returns true with this probability, from 0 to 1.</summary>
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
