namespace Quenvell.Game;

/// <summary>
/// A group of particles that drift together. Its shape depends on the region: loose around the middle of the world, long shoals on calm ground, large swarms on
/// stormy ground, and rows on woven ground.
/// </summary>
/// <param name="Middle">Middle of the group.</param>
/// <param name="Way">Direction of the drift.</param>
/// <param name="Land">The ground below the group, which decides about its shape.</param>
internal readonly record struct ParticleGroup(Vector3 Middle, Vector3 Way, Land Land)
{
    /// <summary>Size of the square that each group has for itself. Shoals and swarms have squares of twice that size. Both sizes fit into a tile.</summary>
    private const float Square = 35;

    /// <summary>
    /// Distance from the middle of the world up to which all groups are of the ordinary kind, so that new players can fill their storage quickly.
    /// </summary>
    private const float Beginning = 280;

    /// <summary>Smallest distance between the middles of two groups, in squares.</summary>
    private const float Room = 0.4f;

    /// <summary>Distance between the seams on woven ground.</summary>
    private const float Seam = 8.75f;

    /// <summary>Returns the group for a particle that appears at this place.</summary>
    public static ParticleGroup At(Vector3 place)
    {
        var land = LandAt(MiddleOf(place, Square * 2));
        var square = land.Calm + land.Stormy > 0.5f ? Square * 2 : Square;
        var middle = MiddleOf(place, square);
        var own = (int)middle.X * 7919 + (int)middle.Z * 104_729;
        middle += new Vector3(SeededRandom.PartOf(own) - 0.5f, 0, SeededRandom.PartOf(own + 1) - 0.5f) * (Square * (1 - Room));
        land = LandAt(middle);
        return new ParticleGroup(middle, WayOf(SeededRandom.PartOf(own + 2), land), land);
    }

    /// <summary>Whether the place has the ordinary ground.</summary>
    public static bool IsAtHome(Vector3 place) => LandAt(place) == default;

    /// <summary>Moves a particle from its random place to one that fits the shape of the group.</summary>
    public Vector3 Gather(Vector3 place)
    {
        var away = place - Middle;
        var along = Vector3.Dot(away, Way) * Way;
        var across = away - along;
        var inSwarm = 0.5f * away;
        var inShoal = 0.7f * along + 0.16f * across;
        var inRow = 0.9f * along + 0.35f * across;

        // Rows lie on the nearest seam.
        var aside = new Vector3(-Way.Z, 0, Way.X);
        var seams = Vector3.Dot(Middle + inRow, aside) / Seam;
        inRow += aside * ((MathF.Round(seams) - seams) * Seam);
        return Middle + (Land.Ordinary + Land.Stormy) * inSwarm + Land.Calm * inShoal + Land.Woven * inRow;
    }

    private static Vector3 MiddleOf(Vector3 place, float square) =>
        new((MathF.Floor(place.X / square) + 0.5f) * square, 0, (MathF.Floor(place.Z / square) + 0.5f) * square);

    private static Land LandAt(Vector3 place) => place.Length() < Beginning ? default : Land.At(new Vector2(place.X, place.Z));

    /// <summary>Shoals drift side by side. Rows follow the seams of the ground, which run diagonally through the world.</summary>
    private static Vector3 WayOf(float own, Land land)
    {
        const float quarter = MathF.Tau / 4;
        var turn = land switch
        {
            { Calm: > 0.5f } => (own - 0.5f) * 0.4f,
            { Woven: > 0.5f } => MathF.Floor(own * 4) * quarter,
            _ => own * MathF.Tau,
        };
        return Bearing.At(turn - quarter / 2);
    }
}
