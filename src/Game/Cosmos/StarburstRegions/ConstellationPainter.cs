namespace Quenvell.Game;

/// <summary>Connects the stars around a grown black hole to a constellation, with ships that fly from one star to the next.</summary>
public sealed class ConstellationPainter(RenderAssets assets)
{
    private const float HalfWidth = 34;

    /// <summary>Distance between a star and the end of a line.</summary>
    private const float Clear = 130;

    /// <summary>Largest angle between neighbours as seen from the black hole, in radians.</summary>
    private const float FarthestNeighbour = 1.5f;

    private readonly Material _line = assets.Material("StarburstRegions/Constellation");

    /// <param name="middle">Position of the black hole.</param>
    /// <param name="uid">Id of the black hole.</param>
    /// <param name="stars">May include stars around other black holes, which are ignored.</param>
    public void Draw(Frame frame, Vector3 middle, string uid, List<StarData> stars, Vector3 colour)
    {
        foreach (var star in stars)
        {
            if (star.BlackHoleUID != uid || FindNext(star, middle, stars) is not { } next) continue;
            var clear = (next.StarPosition - star.StarPosition).Direction() * Clear;
            var from = star.StarPosition + clear;
            var to = next.StarPosition - clear;
            if (!frame.View.Sees((from + to) / 2, Vector3.Distance(from, to) / 2)) continue;
            frame.Add(_line, Instance.Strand(from, to, HalfWidth, colour, colour));
        }
    }

    /// <summary>Returns the next star around the black hole, or null if it is too far away.</summary>
    private static StarData? FindNext(StarData star, Vector3 middle, List<StarData> stars)
    {
        StarData? found = null;
        var nearest = FarthestNeighbour;
        var from = AngleOf(star);
        foreach (var other in stars)
        {
            if (other.BlackHoleUID != star.BlackHoleUID || other == star) continue;
            var turn = (AngleOf(other) - from + MathF.Tau) % MathF.Tau;
            if (turn < nearest) (found, nearest) = (other, turn);
        }

        return found;

        float AngleOf(StarData one) => Bearing.Of(one.StarPosition - middle);
    }
}
