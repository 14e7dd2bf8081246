namespace Quenvell.Game;

/// <summary>
/// A band of particles that winds through the whole layer without an end, close enough to its neighbours that one is always in sight. Who flies along it
/// fills his storage in one sweep; who flies across catches a few.
/// </summary>
/// <param name="Away">How far a place is from the middle of the next one; less than 0 on its other side.</param>
/// <param name="Across">From the middle of the stream to that place.</param>
internal readonly record struct ParticleStream(float Away, Vector3 Across)
{
    /// <summary>From so far aside a stream has drawn all particles to itself.</summary>
    public const float Basin = 17;

    /// <summary>Narrower than the smallest ring, so that the pilot needs no steady hand.</summary>
    public const float HalfWidth = 4.5f;

    private const float Bend = 140;

    /// <summary>Where the ground of the noise is flatter, no stream finds a way.</summary>
    private const float Flattest = 0.3f / Bend;

    /// <summary>Along the stream.</summary>
    public Vector3 Way => new(-Across.Z, 0, Across.X);

    public bool TakesIn => MathF.Abs(Away) < Basin;

    /// <summary>How far from the middle of the stream a particle swims that comes from this place.</summary>
    public float Lane => Away * (HalfWidth / Basin);

    public static ParticleStream At(Vector3 place)
    {
        var walk = default(NoiseWalk);
        var level = Level(ref walk, place.X, place.Z);
        var slope = new Vector3(Level(ref walk, place.X + 1, place.Z) - level, 0, Level(ref walk, place.X, place.Z + 1) - level);
        var steepness = slope.Length();
        return steepness < Flattest ? new ParticleStream(float.PositiveInfinity, Vector3.UnitX) : new ParticleStream(level / steepness, slope / steepness);
    }

    /// <summary>Where a particle swims in the stream that would otherwise be there.</summary>
    public Vector3 Gather(Vector3 place) => place + Across * (Lane - Away);

    private static float Level(ref NoiseWalk walk, float x, float z) => walk.At(x / Bend, z / Bend) - 0.5f;
}
