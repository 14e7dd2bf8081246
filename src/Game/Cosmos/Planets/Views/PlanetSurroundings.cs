namespace Quenvell.UI;

/// <summary>Where the label of a planet can be.</summary>
internal enum PlanetSideEnum
{
    Below,
    Above,
    Right,
    Left,
    BelowRight,
    BelowLeft,
    AboveRight,
    AboveLeft,
}

/// <summary>What the label of a planet finds around the planet. All areas are on the screen.</summary>
/// <param name="Planet">Area of the planet with its town.</param>
/// <param name="Below">Area of the label below the planet, with the line between the two.</param>
/// <param name="Size">Size of the label without that line.</param>
/// <param name="Speed">Movement of the planet per second.</param>
/// <param name="Clear">Knows what else the label must not cover.</param>
/// <param name="Taken">Areas of other labels.</param>
/// <param name="Worlds">Areas of all planets. A label that lies on another planet would seem to belong to that one.</param>
internal readonly record struct PlanetSurroundings(
    Box Planet, Box Below, Vector2 Size, Vector2 Speed, ClearOfHud Clear, List<Box> Taken, List<Box> Worlds)
{
    private static readonly PlanetSideEnum[] Sides = Enum.GetValues<PlanetSideEnum>();

    /// <summary>Seconds after which a side should still be free, although the planet moves on.</summary>
    private static readonly float[] Later = [4, 8, 16, 32];

    /// <summary>Returns the area of the label on this side.</summary>
    public Box At(PlanetSideEnum side) => side switch
    {
        PlanetSideEnum.Above => Below with { Y = Planet.Y - Below.Height },
        PlanetSideEnum.Right => new Box(new Vector2(Planet.Right, Planet.Centre.Y - Size.Y / 2), Size),
        PlanetSideEnum.Left => new Box(new Vector2(Planet.X - Size.X, Planet.Centre.Y - Size.Y / 2), Size),
        PlanetSideEnum.BelowRight => new Box(new Vector2(Planet.Centre.X, Planet.Bottom), Size),
        PlanetSideEnum.BelowLeft => new Box(new Vector2(Planet.Centre.X - Size.X, Planet.Bottom), Size),
        PlanetSideEnum.AboveRight => new Box(new Vector2(Planet.Centre.X, Planet.Y - Size.Y), Size),
        PlanetSideEnum.AboveLeft => new Box(new Vector2(Planet.Centre.X - Size.X, Planet.Y - Size.Y), Size),
        _ => Below,
    };

    /// <summary>
    /// Returns the side that stays free the longest, or null if none is free now. A side close to another planet comes last, since the label would seem to
    /// belong to that one.
    /// </summary>
    public PlanetSideEnum? FindFreest()
    {
        var (freest, least) = ((PlanetSideEnum?)null, int.MaxValue);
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
    public bool IsHidden(PlanetSideEnum side, float inSeconds = 0)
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
