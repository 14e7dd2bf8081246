namespace Quenvell.UI;

/// <summary>Moves the signpost to where it hides nothing, in a way that lets the player read it. Places are seen from the middle of the canvas.</summary>
internal sealed class SignpostStand(Button pin, SignRoom room, GameTime time)
{
    private const float GlideHalfLife = 0.05f;

    /// <summary>Nobody can read what crosses the picture: over a longer way than this it vanishes and comes back there.</summary>
    private const float Step = 200;

    /// <summary>So little it moves at once for what needs its place, such as a sign that grows by a line: else it would lie over that for a moment.</summary>
    private const float Line = 60;

    private Vector2 _aside;
    private Vector2? _stand;
    private Vector2 _last;

    /// <summary>It has to vanish before it can stand where it should.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>It could stand there, or no farther away than that.</summary>
    public bool HasRoom(Vector2 wish, Vector2 screen, float away) =>
        room.FindWay(BoxAt(wish, screen), SignRank.Signpost, _aside).Length() <= away * Canvas.ScaleFor(screen);

    /// <param name="wish">Where it would like to stand.</param>
    /// <param name="screen">In pixels.</param>
    /// <param name="patience">It stays where it is until that is so far away, or to the other side.</param>
    /// <returns>Where it will stand.</returns>
    public Vector2 MoveTo(Vector2 wish, Vector2 screen, float patience)
    {
        if (_stand is not { } stand || Vector2.Distance(stand, wish) >= patience || Vector2.Dot(stand, wish) < 0
            || !room.IsFree(BoxAt(stand, screen), SignRank.Signpost))
        {
            _aside = room.FindWay(BoxAt(wish, screen), SignRank.Signpost, _aside);
            _stand = stand = wish + _aside / Canvas.ScaleFor(screen);
        }

        Glide(stand);
        return stand;
    }

    private Box BoxAt(Vector2 sign, Vector2 screen)
    {
        var size = pin.ScreenBox.Size;
        return Box.Around(screen / 2 + sign * Canvas.ScaleFor(screen), size.X, size.Y);
    }

    private void Glide(Vector2 goal)
    {
        var place = new Vector3(goal, 0);
        IsLeaving = pin.Alpha > 0 && (IsLeaving || Vector2.Distance(goal, _last) > Step);
        _last = goal;
        var isInWay = pin.Alpha > 0 && pin.Position != place && room.IsTaken(pin.ScreenBox, SignRank.Signpost);
        if (pin.Alpha == 0 || (isInWay && Vector3.Distance(place, pin.Position) < Line)) pin.Jump(place);
        else if (!IsLeaving && (!pin.IsHovered || isInWay))
            pin.Position = Vector3.Lerp(place, pin.Position, MathF.Pow(0.5f, time.Delta / GlideHalfLife));
    }
}
