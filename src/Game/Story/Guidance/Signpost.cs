namespace Quenvell.UI;

/// <summary>
/// The sign that names the goal of the guided way. It stands beside the arrow in front of the pilot, at the edge of the picture in space, and over the goal
/// once that is in sight. If a button of the HUD takes the player there, the sign stands over the button. A press flies the player there.
/// </summary>
public sealed class Signpost : SceneComponent
{
    private const float FadePerSecond = 6;

    /// <summary>Distance between the sign and a small goal below it.</summary>
    private const float Rise = 88;

    /// <summary>
    /// Distance between the sign and the top of a large goal. The top is <see cref="Height"/> radii above the middle, which includes what may stand there.
    /// </summary>
    private const float RiseOverTop = 34;
    private const float Height = 2.1f;

    /// <summary>Distance between the sign and the top of a button for travelling.</summary>
    private const float RiseOverButton = 44;

    /// <summary>The sign stays where it is until its best place is this far away. Beside the arrow it follows sooner.</summary>
    private const float Patience = 400, PatienceBesideArrow = 130;

    /// <summary>
    /// How far the sign may stand aside from its goal to avoid other signs, before and after it was placed there. Otherwise it stands beside the arrow.
    /// </summary>
    private const float NearGoal = 60, FarFromGoal = 120;

    /// <summary>Distance between the sign and the middle of the arrow.</summary>
    private const float FromArrow = 80;

    /// <summary>A sign that would stand farther from the middle of the arrow is hidden, since it would seem to lead elsewhere.</summary>
    private const float FarFromArrow = 140;

    /// <summary>The arrow counts as pointing down from this value on. 1 is straight down.</summary>
    private const float Downwards = 0.4f;

    /// <summary>Goals farther apart than this are different ones. A planet moves less between two searches. A fraction of the camera's height.</summary>
    private const float Apart = 0.1f;

    /// <summary>Shorter flights are not announced.</summary>
    private const int SecondsWorthTelling = 1;

    [Content] private readonly Button _pin = null!;
    [Content] private readonly Widget _arrow = null!;
    [Content] private readonly Image _sign = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _way = null!;
    [Content] private readonly SitePrice _price = null!;

    [Service] private readonly SignpostNeed _need = null!;
    [Service] private readonly GuidedWay _guidedWay = null!;
    [Service] private readonly GuidedFlight _flight = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly PlayerArrowMark _mark = null!;
    [Service] private readonly WayButtons _buttons = null!;
    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;

    private SignpostStand _stand = null!;
    private WayGoal? _goal;
    private int _seconds;
    private bool _isOverGoal;
    private bool _isApart;

    protected override void Created()
    {
        _stand = new SignpostStand(_pin, _room, _time);
        _pin.Alpha = 0;
        _room.Add(_pin, SignRank.Signpost);
        _pin.Clicked += () => _flight.Begin(_goal);
    }

    protected override void Updated()
    {
        if (_stage.Main is not { } camera) return;
        if (IsTurning(camera.View))
        {
            _guidedWay.IsSigned = _guidedWay.IsReached = false;
            Fade(0, 1 / GuidedWay.SecondsToTurn);
            return;
        }

        Name(_guidedWay.Goal);
        var isShown = false;
        if (_goal is { } goal)
        {
            PointTo(goal, camera.View);
            ShowWay(goal, camera.View);
            isShown = _need.Check(goal, camera.View) && !_isApart && !_stand.IsLeaving && !_need.IsCovered(_pin.ScreenBox)
                && !_need.IsRepeated(_name.Text, _pin.ScreenBox, camera.View);
        }

        if (isShown && !_pin.Active)
        {
            Appear(camera.View);
            isShown = !_isApart;
        }

        _guidedWay.IsSigned = isShown && _isOverGoal;
        Fade(isShown ? 1 : 0, FadePerSecond);
    }

    /// <summary>Whether the sign still shows an old goal. It fades out before it shows the new one.</summary>
    private bool IsTurning(in CameraView view) =>
        _pin.Alpha > 0 && _goal is { } last
        && !(_guidedWay.Goal is { } next && last.NextLayer == next.NextLayer && Vector3.Distance(last.Place, next.Place) < Apart * view.Position.Y);

    private void Fade(float goal, float perSecond)
    {
        _pin.Alpha = _pin.Alpha.Toward(goal, perSecond * _time.Delta);
        _pin.Active = _pin.Alpha > 0;
    }

    /// <summary>
    /// The sign has a size only once it is active. It then steps aside for other signs before it is seen, so that an immediate press hits the right one.
    /// </summary>
    private void Appear(in CameraView view)
    {
        _pin.Active = true;
        _pin.RebuildNow();
        PointTo(_goal!.Value, view);
    }

    private void Name(WayGoal? next)
    {
        if (next is { } goal && (goal.Name, goal.Whose, goal.Task, goal.Mission, goal.Sign)
            != (_goal?.Name, _goal?.Whose, _goal?.Task, _goal?.Mission, _goal?.Sign))
        {
            (_name.Text, _sign.Sprite) = (goal.SignText, new NamedSprite(goal.Sign));
        }

        // A press on a sign to another layer ends with the journey.
        _price.Show(next is { NextLayer: null } && !_guidedWay.IsPriced ? next.Value.Site : null);
        _goal = next;
    }

    private void PointTo(in WayGoal goal, in CameraView view)
    {
        _isApart = false;
        if (goal.Leave is not null && _buttons.Lit is { } button)
        {
            PointTo(button, view.Screen);
            return;
        }

        var offset = SignPlaces.OnCanvas(goal.Place, view);
        var way = SignPlaces.WayTo(goal.Place, view);
        var mark = _mark.Goal == goal.Place && !_mark.IsCovered ? _mark.Place : null;
        var over = offset - new Vector2(0, RiseOver(goal, offset, view));
        _isOverGoal = goal.IsInSight(view) && (mark is null || _stand.HasRoom(over, view.Screen, _isOverGoal ? FarFromGoal : NearGoal));
        var arrow = _isOverGoal ? null : mark;
        var sign = _isOverGoal ? over
            : arrow is { } beside ? FindBesideArrow(SignPlaces.OnCanvas(beside, view), way, view)
            : SignPlaces.AtEdge(way, view.Screen);
        var stand = _stand.MoveTo(sign, view.Screen, _isOverGoal ? 0 : arrow is not null ? PatienceBesideArrow : Patience);
        _isApart = arrow is { } place && IsFar(SignPlaces.OnCanvas(place, view) - stand);
        _arrow.Active = mark is null; // One arrow to the goal is enough.
        var here = new Vector2(_pin.Position.X, _pin.Position.Y); // A sign below the pointer stays there.
        _arrow.Rotation = SignPlaces.TurnTo(_isOverGoal ? (offset - here).Direction() : way);
    }

    /// <param name="way">From the middle of the sign to the middle of the arrow.</param>
    private bool IsFar(Vector2 way) => Vector2.Max(Vector2.Abs(way) - _pin.Area.Size / 2, Vector2.Zero).Length() > FarFromArrow;

    /// <summary>Puts the arrow of the sign above the button. With its middle there, the arrow would point to the neighbour of the button.</summary>
    private void PointTo(Button button, Vector2 screen)
    {
        _isOverGoal = false;
        _arrow.Active = true;
        _arrow.Rotation = SignPlaces.TurnTo(Vector2.UnitY);
        var box = button.ScreenBox;
        var arrow = _arrow.ScreenBox.Centre.X - _pin.ScreenBox.Centre.X;
        var scale = Canvas.ScaleFor(screen);
        _stand.KeepAt((new Vector2(box.Centre.X - arrow, box.Y) - screen / 2) / scale - new Vector2(0, RiseOverButton));
    }

    /// <summary>
    /// Puts the sign beyond the arrow. If the arrow points to the singularity or past it, the sign could be mistaken for the singularity's name there, so it
    /// stands above or below the arrow.
    /// </summary>
    private static Vector2 FindBesideArrow(Vector2 arrow, Vector2 way, in CameraView view)
    {
        var leadsAway = Vector2.Dot(way, arrow - SignPlaces.OnCanvas(Vector3.Zero, view)) > 0;
        return arrow + FromArrow * (leadsAway ? way : new Vector2(0, way.Y > Downwards ? 1 : -1));
    }

    /// <summary>Shows the flight time to a goal that isn't in sight.</summary>
    private void ShowWay(in WayGoal goal, in CameraView view)
    {
        var seconds = goal.IsInSight(view) || goal.Leave is not null ? 0 : (int)MathF.Round(_camera.InvokeSecondsTo(goal.Place));
        _way.Active = seconds >= SecondsWorthTelling;
        if (seconds == _seconds) return;
        _seconds = seconds;
        _way.Text = $"{TimeUtils.ToLength(seconds)} away";
    }

    private static float RiseOver(in WayGoal goal, Vector2 offset, in CameraView view) =>
        goal.Radius == 0 ? Rise : Math.Max(Rise, offset.Y - SignPlaces.OnCanvas(goal.Place + view.Up * (Height * goal.Radius), view).Y + RiseOverTop);
}
