namespace Quenvell.Game;

/// <summary>
/// The small ones that keep close to a particle and go with it, so that nothing in the picture looks as if it could be
/// gathered and can't. Whole stretches of the ground share one leading colour.
/// </summary>
internal static class ParticleMotes
{
    public const int Count = 12;

    private const float Nearest = 2.2f;
    public const float Farthest = 7.5f;
    private const float Stretch = 80;

    /// <summary>Every fifth has another colour than the leading one.</summary>
    private const int Stray = 5;

    public static ParticleTypeEnum ColourOf(int mote, Vector2 start, IReadOnlyList<ParticleTypeEnum> colours)
    {
        // Noise keeps near its middle: spread it, so that every colour gets its share.
        var place = Math.Clamp((Noise.At(start.X / Stretch, start.Y / Stretch) - 0.5f) * 2.2f + 0.5f, 0, 0.999f);
        var lead = (int)(place * colours.Count);
        return colours[mote % Stray == 0 ? (lead + mote / Stray) % colours.Count : lead];
    }

    /// <summary>Where a mote is, seen from its particle.</summary>
    public static Vector3 PlaceOf(int mote, double time)
    {
        var own = SeededRandom.Own(mote);
        var (sin, cos) = MathF.SinCos((float)(time * (0.06 + 0.08 * own) % MathF.Tau) + mote * 2.4f);
        return new Vector3(sin, 0, cos) * float.Lerp(Nearest, Farthest, MathF.Sqrt(SeededRandom.Own(mote + 1)));
    }

    /// <summary>Compared with its kind: the particle itself is always the largest.</summary>
    public static float SizeOf(int mote) => 0.3f + 0.3f * SeededRandom.Own(mote + 2);

    /// <summary>How far it is from its particle still, from 1 to 0, when that has made a part of its way to a collector. Each sets off in its own time.</summary>
    public static float SpreadAt(int mote, float way) => 1 - Math.Clamp(way * 1.6f - 0.6f * SeededRandom.Own(mote), 0, 1);
}
