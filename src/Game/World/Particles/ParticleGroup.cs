namespace Quenvell.Game;

/// <summary>
/// Particles that keep together and drift as one. How they do it tells the player where he is: loosely around the middle, farther out in long
/// shoals in the calm land, in great swarms in the stormy one, and in the woven one like pearls on its threads.
/// </summary>
/// <param name="Middle">Of the group.</param>
/// <param name="Way">Where it drifts.</param>
/// <param name="Land">How much of it is calm, stormy and woven.</param>
internal readonly record struct ParticleGroup(Vector3 Middle, Vector3 Way, Vector3 Land)
{
    /// <summary>Each square of this size has a group, and each of twice that size in the lands of shoals and swarms. They fit into a tile.</summary>
    private const float Square = 35;

    /// <summary>Nearer to the middle all groups are as at home, so that a beginner fills his storage in one pass.</summary>
    private const float Beginning = 280;

    /// <summary>How far apart the middles of groups are at least, in squares.</summary>
    private const float Room = 0.4f;

    /// <summary>How far apart the seams of the ground are.</summary>
    private const float Thread = 8.75f;

    /// <summary>The group that a particle belongs to which comes into the world here.</summary>
    public static ParticleGroup At(Vector3 place)
    {
        var land = LandAt(MiddleOf(place, Square * 2));
        var square = land.X + land.Y > 0.5f ? Square * 2 : Square;
        var middle = MiddleOf(place, square);
        var own = (int)middle.X * 7919 + (int)middle.Z * 104_729;
        middle += new Vector3(SeededRandom.Own(own) - 0.5f, 0, SeededRandom.Own(own + 1) - 0.5f) * (Square * (1 - Room));
        land = LandAt(middle);
        return new ParticleGroup(middle, WayOf(SeededRandom.Own(own + 2), land), land);
    }

    /// <summary>Whether no land has anything to say there.</summary>
    public static bool IsAtHome(Vector3 place) => LandAt(place) == default;

    /// <summary>Where a particle of the group keeps that would otherwise be here.</summary>
    public Vector3 Gather(Vector3 place)
    {
        var away = place - Middle;
        var along = Vector3.Dot(away, Way) * Way;
        var across = away - along;
        var strung = Middle + 0.9f * along + 0.35f * across;
        var aside = new Vector3(-Way.Z, 0, Way.X);
        var threads = Vector3.Dot(strung, aside) / Thread;
        strung += aside * ((MathF.Round(threads) - threads) * Thread) - Middle;
        return Middle + 0.5f * (1 - Land.X - Land.Z) * away + Land.X * (0.7f * along + 0.16f * across) + Land.Z * strung;
    }

    private static Vector3 MiddleOf(Vector3 place, float square) =>
        new((MathF.Floor(place.X / square) + 0.5f) * square, 0, (MathF.Floor(place.Z / square) + 0.5f) * square);

    private static Vector3 LandAt(Vector3 place) => place.Length() < Beginning ? default : Lands.SharesAt(new Vector2(place.X, place.Z));

    /// <summary>Shoals swim side by side, and pearls keep to their threads, which run along the picture.</summary>
    private static Vector3 WayOf(float own, Vector3 land)
    {
        var quarter = MathF.Tau / 4;
        var turn = land.X > 0.5f ? (own - 0.5f) * 0.4f : land.Z > 0.5f ? MathF.Floor(own * 4) * quarter : own * MathF.Tau;
        var (sin, cos) = MathF.SinCos(turn - quarter / 2);
        return new Vector3(cos, 0, sin);
    }
}
