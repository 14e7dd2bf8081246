namespace Quenvell.UI;

/// <summary>Moves the signpost to where it hides nothing, in a way that keeps it readable. Positions are relative to the middle of the canvas.</summary>
internal sealed class SignpostStand(Button pin, SignRoom room, GameTime time)
{
    private const float GlideHalfLife = 0.05f;

    /// <summary>Over a longer way than this the sign fades out and reappears, since nobody can read a sign that crosses the picture.</summary>
    private const float Step = 200;

    /// <summary>
    /// Over a shorter way than this the sign jumps out of the way of others, such as one that grows by a line. If it glided, both would overlap for a moment.
    /// </summary>
    private const float Line = 60;

    private Vector2 _aside;
    private Vector2? _stand;
    private Vector2 _last;

    /// <summary>Whether the sign has to fade out before it can appear at its new place.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Whether the sign can stand at the wanted place, or at most this far away from it.</summary>
    public bool HasRoom(Vector2 wish, Vector2 screen, float away) =>
        room.FindWay(BoxAt(wish, screen), SignRank.Signpost, _aside).Length() <= away * Canvas.ScaleFor(screen);

    /// <param name="wish">The wanted place.</param>
    /// <param name="screen">Size of the screen in pixels.</param>
    /// <param name="patience">The sign stays where it is until the wanted place is this far away or on the opposite side.</param>
    /// <returns>The place to which the sign moves.</returns>
    public Vector2 MoveTo(Vector2 wish, Vector2 screen, float patience)
    {
        if (_stand is not { } stand || Vector2.Distance(stand, wish) >= patience || Vector2.Dot(stand, wish) < 0
            || !room.IsFree(BoxAt(stand, screen), SignRank.Signpost))
        {
            _aside = room.FindWay(BoxAt(wish, screen), SignRank.Signpost, _aside);
            _stand = stand = wish + _aside / Canvas.ScaleFor(screen);
        }

        Glide(stand);
        pin.Position += new Vector3(room.FindWayIn(pin.ScreenBox), 0); // Its text may become longer while it fades out at the edge.
        return stand;
    }

    /// <summary>Moves the sign to a place beside the HUD. It stays there even if something in the world passes below it.</summary>
    public void KeepAt(Vector2 place)
    {
        _aside = default;
        _stand = place;
        Glide(place);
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
            pin.Position = pin.Position.Glide(place, time.Delta / GlideHalfLife);
    }
}
