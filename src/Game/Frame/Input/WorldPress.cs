namespace Quenvell.Game;

/// <summary>A press on the world. It becomes a drag if the pointer moves, and a long press if it lasts. Otherwise it ends as a click.</summary>
public sealed class WorldPress(PlayerActions actions, CanvasPointer pointer, Stage stage, GameTime time)
{
    /// <summary>Distance of the pointer from the start of a drag that gives full speed, in canvas units.</summary>
    public const float FullPull = 74;

    private const int TicksToHold = GameTime.TicksPerSecond * 35 / 100;

    /// <summary>Distance in canvas units that the pointer may move before a press counts as a drag.</summary>
    private const float Tremble = 12;

    private long _begin;
    private bool _isOnJoystick;

    /// <summary>Area of the resting joystick, in pixels. Unless a press there is a click, it is a drag from the middle of the joystick.</summary>
    public Box Joystick { get; set; }

    public WorldPressKind Kind { get; private set; }

    /// <summary>Where the press or its drag began, in pixels.</summary>
    public Vector2 Place { get; private set; }

    /// <summary>Where the pointer is now.</summary>
    public Vector2 Pointer => actions.GameMap.PrimaryPointer.Value;

    public bool HasMoved => Vector2.Distance(Pointer, Place) > Tremble * Canvas.ScaleFor(stage.Screen);

    /// <summary>The direction of a drag. Its length is 1 at the edge of the joystick's ring and beyond.</summary>
    public Vector2 Pull
    {
        get
        {
            var way = Pointer - Place;
            return (new Vector2(way.X, -way.Y) / (FullPull * Canvas.ScaleFor(stage.Screen))).AtMost(1);
        }
    }

    public void Begin()
    {
        (Kind, Place, _isOnJoystick) = (WorldPressKind.Undecided, Pointer, Joystick.Contains(Pointer));
        _begin = time.Tick - (pointer.GivesHeldPress ? TicksToHold : 0); // A press that was already held on a label counts as long enough.
    }

    /// <summary>Must be called each tick. Returns whether the press has just become a drag or a long one.</summary>
    public bool Decide()
    {
        if (Kind != WorldPressKind.Undecided) return false;
        if (HasMoved) Kind = WorldPressKind.Drag;
        else if (time.Tick - _begin >= TicksToHold) Kind = WorldPressKind.Long;
        if (Kind == WorldPressKind.Undecided) return false;
        if (_isOnJoystick) (Kind, Place) = (WorldPressKind.Drag, Joystick.Centre);
        return true;
    }

    /// <summary>Returns whether the press was a click.</summary>
    public bool End()
    {
        var isClick = Kind == WorldPressKind.Undecided && !HasMoved;
        Kind = WorldPressKind.None;
        return isClick;
    }
}

public enum WorldPressKind
{
    None,
    Undecided,
    Drag,
    Long,
}
