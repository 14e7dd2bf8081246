namespace Quenvell.UI;

/// <summary>What the label of a planet finds around the planet. All areas are on the screen.</summary>
/// <param name="Planet">Area of the planet with its town.</param>
/// <param name="Size">Size of the label.</param>
/// <param name="Gap">Distance between the two, which the label's line fills.</param>
/// <param name="Speed">Movement of the planet per second.</param>
/// <param name="Clear">Knows what else the label must not cover.</param>
/// <param name="Taken">Areas of other labels.</param>
/// <param name="Worlds">Areas of all planets. A label that lies on another planet would seem to belong to that one.</param>
internal readonly record struct PlanetSurroundings(
    Box Planet, Vector2 Size, float Gap, Vector2 Speed, ClearOfHud Clear, List<Box> Taken, List<Box> Worlds)
{
    /// <summary>Distance between the middle of the planet and a label that stands diagonally below or above it, in radii of the planet.</summary>
    private const float Diagonal = 0.35f;

    /// <summary>The directions in which the label can stand, the best first.</summary>
    private static readonly Vector2[] Sides = [new(0, 1), new(0, -1), new(1, 0), new(-1, 0), new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];

    /// <summary>Seconds after which a side should still be free, although the planet moves on.</summary>
    private static readonly float[] Later = [4, 8, 16, 32];

    /// <summary>Returns the area of the label on this side.</summary>
    public Box At(Vector2 side)
    {
        var away = (Planet.Size + Size) / 2 + new Vector2(Gap);
        if (side is { X: not 0, Y: not 0 }) away.X = (Diagonal * Planet.Width + Size.X) / 2;
        return Box.Around(Planet.Centre + side * away, Size.X, Size.Y);
    }

    /// <summary>
    /// Returns the side that stays free the longest, or null if none is free now. A side close to another planet comes last, since the label would seem to
    /// belong to that one.
    /// </summary>
    public Vector2? FindFreest()
    {
        var (freest, least) = ((Vector2?)null, int.MaxValue);
        foreach (var side in Sides)
        {
            if (IsHidden(side)) continue;
            var timesHidden = IsCloseToOther(At(side)) ? Later.Length : 0;
            foreach (var seconds in Later) if (IsHidden(side, seconds)) timesHidden++;
            if (timesHidden < least) (freest, least) = (side, timesHidden);
        }

        return freest;
    }

    /// <summary>Returns whether the label would be unreadable on this side, or cover something more important.</summary>
    public bool IsHidden(Vector2 side, float inSeconds = 0)
    {
        var box = At(side).Moved(Speed.X * inSeconds, Speed.Y * inSeconds);
        return Clear.IsHiddenAt(box) || IsOnOther(box);
    }

    /// <summary>Returns whether another label or planet overlaps this area.</summary>
    public bool IsOnOther(in Box box) => WayAround.IsTaken(Taken, box) || WayAround.IsTaken(Worlds, box.Inset(1));

    private bool IsCloseToOther(in Box label)
    {
        foreach (var world in Worlds)
        {
            if (!world.Contains(Planet.Centre) && world.Inset(-Size.Y / 2).Meets(label)) return true;
        }

        return false;
    }
}
