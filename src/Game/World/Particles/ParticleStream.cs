namespace Quenvell.Game;

/// <summary>
/// An endless band of particles that winds through the whole layer. Another one is always in sight. Players fill their storage when they fly along it, but
/// catch only a few particles when they cross it.
/// </summary>
/// <param name="Away">Distance from a place to the middle of the nearest band. Negative on the other side of it.</param>
/// <param name="Across">Direction from the middle of the band to that place.</param>
internal readonly record struct ParticleStream(float Away, Vector3 Across)
{
    /// <summary>Distance from which a band attracts particles.</summary>
    private const float Basin = 17;

    /// <summary>Half the width of a band. It is narrower than the smallest collecting ring, so that the pilot can follow it easily.</summary>
    public const float HalfWidth = 4.5f;

    private const float Bend = 140;

    /// <summary>Smallest slope of the noise at which a band can form.</summary>
    private const float Flattest = 0.3f / Bend;

    /// <summary>Direction along the band.</summary>
    public Vector3 Way => new(-Across.Z, 0, Across.X);

    public bool TakesIn => MathF.Abs(Away) < Basin;

    /// <summary>Distance from the middle of the band to the final place of the particle.</summary>
    public float Lane => Away * (HalfWidth / Basin);

    public static ParticleStream At(Vector3 place)
    {
        var walk = default(NoiseWalk);
        var level = Level(ref walk, place.X, place.Z);
        var slope = new Vector3(Level(ref walk, place.X + 1, place.Z) - level, 0, Level(ref walk, place.X, place.Z + 1) - level);
        var steepness = slope.Length();
        return steepness < Flattest ? new ParticleStream(float.PositiveInfinity, Vector3.UnitX) : new ParticleStream(level / steepness, slope / steepness);
    }

    /// <summary>Moves a particle from its random place into the band.</summary>
    public Vector3 Gather(Vector3 place) => place + Across * (Lane - Away);

    private static float Level(ref NoiseWalk walk, float x, float z) => walk.At(x / Bend, z / Bend) - 0.5f;
}
