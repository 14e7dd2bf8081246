namespace Quenvell.Game;

/// <summary>Draws the constellation that the stars around a grown black hole make, with the ships that go from one to the next.</summary>
public sealed class ConstellationPainter(RenderAssets assets)
{
    private const float HalfWidth = 34;

    /// <summary>Between a star and the line that fades towards it.</summary>
    private const float Clear = 130;

    /// <summary>Stars farther apart, as radians around the black hole, are no neighbours.</summary>
    private const float FarthestNeighbour = 1.5f;

    private readonly Material _line = assets.Material("StarburstRegions/Constellation");

    /// <param name="frame">The picture.</param>
    /// <param name="middle">The black hole.</param>
    /// <param name="uid">Its own.</param>
    /// <param name="stars">Among them are those around it.</param>
    /// <param name="colour">Of the lines.</param>
    public void Draw(Frame frame, Vector3 middle, string uid, List<StarData> stars, Vector3 colour)
    {
        foreach (var star in stars)
        {
            if (star.BlackHoleUID != uid || FindNext(star, middle, stars) is not { } next) continue;
            var clear = (next.StarPosition - star.StarPosition).Direction() * Clear;
            var (from, to) = (star.StarPosition + clear, next.StarPosition - clear);
            if (!frame.View.Sees((from + to) / 2, Vector3.Distance(from, to) / 2)) continue;
            frame.Add(_line, Mesh.Quad, Instance.Strand(from, to, HalfWidth, colour, colour));
        }
    }

    /// <summary>The next one around the black hole.</summary>
    private static StarData? FindNext(StarData star, Vector3 middle, List<StarData> stars)
    {
        var (found, nearest) = ((StarData?)null, FarthestNeighbour);
        var from = AngleOf(star);
        foreach (var other in stars)
        {
            if (other.BlackHoleUID != star.BlackHoleUID || other == star) continue;
            var turn = (AngleOf(other) - from + MathF.Tau) % MathF.Tau;
            if (turn < nearest) (found, nearest) = (other, turn);
        }

        return found;

        float AngleOf(StarData one) => MathF.Atan2(one.StarPosition.Z - middle.Z, one.StarPosition.X - middle.X);
    }
}
