namespace Quenvell.UI;

/// <summary>
/// Leads to where the next mission is worked on, in space also to whatever else waits for the player. From the side of the picture it
/// shows the way, beside open billboards; what is in sight wears it, until the player is there or a billboard names it. A press lets him fly to it, or
/// takes him out of a solar system whose sector it leads to.
/// </summary>
public sealed class Signpost : SceneComponent
{
    private const double SecondsBetweenSearches = 0.4;
    private const float FadePerSecond = 4;
    private const float GlideHalfLife = 0.05f;

    /// <summary>Over what wears it; below that and its label, where the HUD leaves no room above.</summary>
    private const float Rise = 88;
    private const float Fall = 215;

    /// <summary>Over the top of what is larger, and what may stand there, in radii.</summary>
    private const float RiseOverTop = 34;
    private const float Height = 1.7f;

    /// <summary>So near to the player that he is there.</summary>
    private const float Nearness = 110;

    /// <summary>The same while a billboard is open for something else, which doesn't tell him of it.</summary>
    private const float NearnessBesideOthers = 50;

    /// <summary>So much farther than he has been from it already, as a share of the camera's height.</summary>
    private const float TurnedAway = 0.45f;

    /// <summary>That a billboard stands to the side of what it is about, as a share of the camera's height.</summary>
    private const float BillboardShift = 0.09f;

    /// <summary>Of the golden arrow before the player, which no sign may hide.</summary>
    private const float ArrowRadius = 58;

    /// <summary>Between it and the HUD, in pixels.</summary>
    private const float Gap = 8;

    /// <summary>The player's state and his goal, at the upper left of the screen.</summary>
    private static readonly Vector2 Status = new(368, 245);

    [Content] private readonly Button _pin = null!;
    [Content] private readonly Widget _arrow = null!;
    [Content] private readonly Image _sign = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _way = null!;

    private MissionGoals _missions = null!;
    private SpaceGoals _space = null!;
    private GameInputModel _input = null!;
    private WindowsModel _windows = null!;
    private OpenBillboards _billboards = null!;
    private HudParts _hud = null!;
    private TutorialManager _tutorials = null!;
    private Limelight _limelight = null!;
    private PlayerArrowMark _wayHome = null!;
    private PlacedLabels _labels = null!;
    private PlayerOnScreen _player = null!;
    private CameraModel _camera = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;
    private WayGoal? _goal;
    private double _next;
    private int _seconds;
    private float _leastWay = float.PositiveInfinity;
    private bool _isInSight;
    private bool _isThere;

    public void Init(
        MissionGoals missions, SpaceGoals space, GameInputModel input, WindowsModel windows, OpenBillboards billboards, HudParts hud, TutorialManager tutorials,
        Limelight limelight, PlayerArrowMark wayHome, PlacedLabels labels, PlayerOnScreen player, CameraModel camera, Stage stage,
        GameTime time)
    {
        (_missions, _space, _input, _windows, _billboards, _hud, _tutorials) = (missions, space, input, windows, billboards, hud, tutorials);
        (_limelight, _wayHome, _labels, _player, _camera, _stage, _time) = (limelight, wayHome, labels, player, camera, stage, time);
    }

    protected override void Created()
    {
        _pin.Alpha = 0;
        _labels.Add(_pin);
        _pin.Clicked += Fly;
    }

    protected override void Updated()
    {
        if (_stage.Main is not { } camera) return;
        if (_time.Elapsed >= _next)
        {
            _next = _time.Elapsed + SecondsBetweenSearches;
            Choose(camera.View);
        }

        if (_goal is { } goal)
        {
            PointTo(goal, camera.View);
            ShowWay(goal);
        }

        var isShown = _goal is not null && !_isThere && !_input.IsBlocked && !_windows.CoversWorld && !_tutorials.IsTutorialStarted && _limelight.IsFree && !_billboards.Cover(_pin.ScreenBox);
        _pin.Alpha = Math.Clamp(_pin.Alpha + (isShown ? 1 : -1) * FadePerSecond * _time.Delta, 0, 1);
        _pin.Active = _pin.Alpha > 0;
    }

    /// <summary>Where the camera looks at the plane in which everything lies.</summary>
    private static Vector3 MiddleOf(in CameraView view) => view.Position - view.Forward * (view.Position.Y / view.Forward.Y);

    /// <summary>The nearest, but one that the player is on his way to stays until he is there or has turned away from it.</summary>
    private void Choose(in CameraView view)
    {
        var middle = MiddleOf(view);
        var goals = _missions.Find();
        if (goals.Count == 0) goals = _space.FindWaiting();
        if (goals.Count == 0) goals = _space.FindLandmarks();
        var isOnHisWay = _goal is { } old && !_isThere && goals.Exists(goal => goal.Name == old.Name);
        var kept = isOnHisWay ? FindNearest(goals, _goal!.Value.Place) : null;
        var way = kept is { } there ? Vector3.Distance(there.Place, middle) : float.PositiveInfinity;
        _leastWay = Math.Min(_leastWay, way);
        var nearest = way < _leastWay + TurnedAway * view.Position.Y ? kept : FindNearest(goals, middle);
        if (nearest != kept) _leastWay = float.PositiveInfinity;
        if (nearest is { } next && next.Text != _goal?.Text) (_name.Text, _sign.Sprite) = (next.Text, new NamedSprite(next.Sign));
        _goal = _missions.Chosen = nearest;
    }

    private static WayGoal? FindNearest(List<WayGoal> goals, Vector3 place)
    {
        WayGoal? nearest = null;
        foreach (var goal in goals)
        {
            if (nearest is not { } other || Vector3.DistanceSquared(goal.Place, place) < Vector3.DistanceSquared(other.Place, place)) nearest = goal;
        }

        return nearest;
    }

    /// <summary>From the middle of the picture.</summary>
    private static Vector2 OnCanvas(Vector3 place, in CameraView view) => (view.ToScreen(place) - view.Screen / 2) / Canvas.ScaleFor(view.Screen);

    private static Vector2 PilotOnCanvas(in CameraView view) => OnCanvas(MiddleOf(view) + PlayerCharacterMovementSystem.FromCameraCenter with { Y = 0 }, view);

    private void PointTo(in WayGoal goal, in CameraView view)
    {
        var offset = OnCanvas(goal.Place, view);
        _isInSight = goal.IsShown && view.Sees(goal.Place, 0);
        var isNamed = (_isInSight || _missions.NextLayer is not null) && _billboards.StandOver(goal.Place, BillboardShift * view.Position.Y);
        _isThere = isNamed || (_isInSight && Vector2.Distance(offset, PilotOnCanvas(view)) < (_billboards.AreAnyOpen ? NearnessBesideOthers : Nearness));
        var way = (MinimapController.WorldToMinimap(goal.Place - MiddleOf(view), view.Forward, 1) * new Vector2(1, -view.Forward.Y)).Direction() * new Vector2(1, -1);
        var sign = ClearOfWayHome(ClearOfBillboards(ClearOfPlayer(_isInSight ? FindSpotAt(offset, RiseOver(goal, offset, view)) : way * ReachTo(way), view.Screen), view.Screen), view);
        Glide(sign);
        if (_isInSight) way = offset - sign;
        _arrow.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X));
    }

    /// <summary>How long he flies to what he doesn't see yet.</summary>
    private void ShowWay(in WayGoal goal)
    {
        var seconds = _isInSight || goal.Leave is not null ? 0 : (int)MathF.Round(_camera.InvokeSecondsTo(goal.Place));
        _way.Active = seconds > 1;
        if (seconds == _seconds) return;
        _seconds = seconds;
        _way.Text = $"{seconds} s";
    }

    private static float RiseOver(in WayGoal goal, Vector2 offset, in CameraView view) =>
        goal.Radius == 0 ? Rise : Math.Max(Rise, offset.Y - OnCanvas(goal.Place + view.Up * (Height * goal.Radius), view).Y + RiseOverTop);

    private static Vector2 FindSpotAt(Vector2 place, float rise)
    {
        var (above, below) = (place - new Vector2(0, rise), place + new Vector2(0, Fall));
        var distance = DistanceOf(above);
        return distance < 1 ? above : DistanceOf(below) < 1 ? below : above / distance;
    }

    /// <summary>From the middle of the picture, as a share of the way to the HUD.</summary>
    private static float DistanceOf(Vector2 spot) => (spot / ReachTo(spot)).Length();

    /// <summary>How far from the middle of the picture it stands at most: clear of the HUD all around, and of the label of what he is at.</summary>
    private static Vector2 ReachTo(Vector2 way) => new(470, way.Y < 0 ? 350 : 375);

    private Box BoxAt(Vector2 sign, Vector2 screen)
    {
        var size = _pin.ScreenBox.Size;
        return Box.Around(screen / 2 + sign * Canvas.ScaleFor(screen), size.X, size.Y);
    }

    /// <summary>Where it would hide the player it stands beside him.</summary>
    private Vector2 ClearOfPlayer(Vector2 sign, Vector2 screen)
    {
        var (box, body) = (BoxAt(sign, screen), _player.Body);
        if (box.Common(body) is not { Width: > 0, Height: > 0 }) return sign;
        var aside = box.Centre.X < body.Centre.X ? body.X - box.Right - Gap : body.Right - box.X + Gap;
        return sign + new Vector2(aside / Canvas.ScaleFor(screen), 0);
    }

    private Vector2 ClearOfBillboards(Vector2 sign, Vector2 screen)
    {
        var scale = Canvas.ScaleFor(screen);
        var box = BoxAt(sign, screen);
        var aside = _billboards.FindWayAside(box) / scale;
        var corner = (box.Position / scale) + new Vector2(aside, 0);
        return sign + new Vector2(aside, corner.X < Status.X && corner.Y < Status.Y ? Status.Y - corner.Y : FindRise(box.Moved(aside * scale, 0), screen) / scale);
    }

    /// <summary>How far it has to rise out of what the HUD has below. That takes more room in some places than in others.</summary>
    private float FindRise(in Box box, Vector2 screen)
    {
        var rise = 0f;
        foreach (var part in _hud.Boxes)
            if (part.Y > screen.Y / 2 && part.Common(box) is { Width: > 0, Height: > 0 }) rise = Math.Min(rise, part.Y - box.Bottom - Gap);
        return rise;
    }

    /// <summary>Where the sign would hide the arrow it stands beyond it.</summary>
    private Vector2 ClearOfWayHome(Vector2 sign, in CameraView view)
    {
        if (_wayHome.Place is not { } arrow) return sign;
        var place = OnCanvas(arrow, view);
        var (beside, room) = (Vector2.Abs(sign - place), _pin.ScreenBox.Size / 2 / Canvas.ScaleFor(view.Screen) + new Vector2(ArrowRadius));
        return beside.X >= room.X || beside.Y >= room.Y ? sign : sign with { Y = place.Y + (place.Y < PilotOnCanvas(view).Y ? -room.Y : room.Y) };
    }

    private void Glide(Vector2 goal)
    {
        var place = new Vector3(goal, 0);
        if (_pin.Alpha == 0) _pin.Jump(place);
        else _pin.Position = Vector3.Lerp(place, _pin.Position, MathF.Pow(0.5f, _time.Delta / GlideHalfLife));
    }

    private void Fly()
    {
        if (_goal is not { } goal) return;
        if (goal.Leave is { } leave) leave();
        else _camera.InvokeFly(goal.Place - PlayerCharacterMovementSystem.FromCameraCenter);
    }
}
