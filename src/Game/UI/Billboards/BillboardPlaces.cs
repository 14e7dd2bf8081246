namespace Quenvell.UI;

/// <summary>
/// Judges places for a billboard beside its thing. A place is the distance from the thing to the middle of the billboard's lower edge, in units of the canvas.
/// </summary>
internal readonly struct BillboardPlaces
{
    /// <summary>A placed billboard may come this much closer to its thing, or to the edge of the screen, before it must move.</summary>
    private const float Sway = 30, SwayAtEdge = 8;

    private readonly SignRoom _room;
    private readonly HudParts _hud;
    private readonly PlayerArrowMark _arrow;
    private readonly BillboardDiegetic _billboard;
    private readonly bool _isAimedAt;
    private readonly bool _isRead;
    private readonly Vector3 _point;
    private readonly Vector2 _foot;
    private readonly Vector2 _size;
    private readonly Box _thing;
    private readonly Box _setting;
    private readonly float _scale;

    /// <param name="point">Position of the thing in the world.</param>
    /// <param name="isAimedAt">Whether the player points at the billboard, which may then cover their arrow.</param>
    /// <param name="isRead">
    /// Whether the player has read the billboard and may be about to press a button there. It then stays where it is while the player flies to the other side,
    /// and the arrow and the load give way to it.
    /// </param>
    public BillboardPlaces(
        SignRoom room, HudParts hud, PlayerArrowMark arrow, in CameraView view, BillboardDiegetic billboard, Vector3 point, bool isAimedAt, bool isRead)
    {
        (_room, _hud, _arrow, _billboard, _point, _isAimedAt, _isRead) = (room, hud, arrow, billboard, point, isAimedAt, isRead);
        _scale = Canvas.ScaleFor(view.Screen);
        _foot = view.ToScreen(point);
        _size = billboard.Widget.Area.Size * _scale;
        (_thing, _setting) = (billboard.Thing, billboard.Setting);
    }

    /// <summary>Returns whether the billboard may stay at a place.</summary>
    public bool IsGood(Vector2 place) => IsBeside(place) && IsClear(place);

    /// <summary>Returns whether the billboard would leave its own thing free. At the edge of the screen there may be no such place.</summary>
    public bool IsBeside(Vector2 place) => !BoxAt(place).Inset(Sway * _scale).Meets(_setting);

    /// <summary>Returns whether the billboard would be completely visible and hide nothing else that matters.</summary>
    public bool IsClear(Vector2 place)
    {
        var box = BoxAt(place);
        if (!WayAround.IsInside(_hud.FreeArea, box.Inset(SwayAtEdge * _scale)) || _hud.IsAnyOver(box)) return false;
        if (_billboard.WouldHidePlayer(box)) return false;
        if (_isRead) return true;
        if (_billboard.StandsBehindPlayer(box) || _room.HidesAtoms(box)) return false;
        return _isAimedAt || (!_arrow.IsUnder(box) && (_billboard.WaitsForRest || !_billboard.WouldHideLoad(box)));
    }

    /// <summary>Returns the nearest place that is completely on the screen.</summary>
    public Vector2 MoveIn(Vector2 place) => place + WayAround.Into(_hud.FreeArea, BoxAt(place)) / _scale;

    /// <summary>Returns the best place.</summary>
    /// <param name="now">The place where the player sees the billboard now, or null.</param>
    public Vector2 FindBest(Vector2? now)
    {
        var box = _room.FindStand(_size, _thing, _setting, _point, now is { } place ? BoxAt(place) : null);
        return (new Vector2(box.Centre.X, box.Bottom) - _foot) / _scale;
    }

    private Box BoxAt(Vector2 place) => new(_foot + place * _scale - _size * new Vector2(0.5f, 1), _size);
}
