namespace Quenvell.MemoryGame;

/// <summary>Packs a level and its points into one number, for rankings that can only sort by a single number.</summary>
public static class RankingPointsPacker
{
    private const int PointsBits = 20;
    private const uint PointsMask = (1u << PointsBits) - 1;
    private const uint MostLevel = uint.MaxValue >> PointsBits;
    private const float Unit = 1_000_000;

    public static uint Pack(int level, float points)
    {
        if (level is < 0 or > (int)MostLevel) throw new ArgumentException("Level must be between 0 and 4095 (12-bit max).", nameof(level));
        var units = (double)points * Unit;
        if (!(units >= 0 && units < PointsMask + 1)) throw new ArgumentException("Points must be between 0 and 1,048,575 (20-bit max).", nameof(points));
        return (uint)level << PointsBits | (uint)units;
    }

    public static (int Level, float Points) Unpack(uint packedValue) => ((int)(packedValue >> PointsBits), (packedValue & PointsMask) / Unit);
}
