/*
 * Shows a pin at the edge of the screen that points to one kind of landmark while that landmark is
 * out of view. Each update takes the newest target from Landmarks if a look is due, decides
 * whether a sign is wanted, fades the pin and, while its target is current, moves it. The newest
 * target and the one named on the pin are held apart, since an old sign fades out before the pin
 * takes a new name.
 */
namespace Quenvell.UI;

/// <summary>Points to a landmark of space while it is out of sight. A press lets the player fly there.</summary>
public sealed class LandmarkSign : SceneComponent
{
    private const float FadePerSecond = 4;

    [Content] private readonly Button _pin = null!;
    [Content] private readonly Widget _arrow = null!;
    [Content] private readonly Image _sign = null!;
    [Content] private readonly Label _name = null!;
    [Content] private readonly Label _way = null!;

    [Service] private readonly Landmarks _landmarks = null!;
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly StarHeat _heat = null!;
    [Service] private readonly GuidedWay _guidedWay = null!;
    [Service] private readonly PlayerAttention _player = null!;
    [Service] private readonly SignRoom _room = null!;
    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly Stage _stage = null!;
    [Service] private readonly GameTime _time = null!;

    private WayGoal? _found;
    private WayGoal _shown;
    private int _seconds;
    /// <summary>
    /// Last shift that kept the pin clear of other signs, in screen pixels. It goes back into the
    /// next search for room.
    /// </summary>
    private Vector2 _aside;

    public LandmarkEnum Shows { get; set; }

    protected override void Created()
    {
        _pin.Alpha = 0;
        _room.Add(_pin, SignRank.Name);
        // Flies to the target whose name the pin bears, even if a later look has already found
        // another.
        _pin.Clicked += () => _camera.InvokeFly(_heat.FindRest(_shown.Place));
    }

    protected override void Updated()
    {
        if (_stage.Main is not { View: var view }) return;
        if (_time.IsLookDue()) _found = _landmarks.Find(Shows, SignPlaces.MiddleOf(view));
        var isWanted = _found is { } found && !view.Sees(found.Place, 0) && _player.IsFree
            && !IsOnGuidedWay(found.Place, view)
            && !(_space.IsOverSector && _player.IsAtSomething); // Over a sector, signs would cover whole solar systems.
        // The pin is renamed only while invisible. If the target changes, the places differ, so
        // the pin first fades to 0 and gets the new name in a later update. At 4 per second, that
        // takes about a quarter of a second.
        if (isWanted && _pin.Alpha == 0) Name(_found!.Value);
        var isShown = isWanted && _found!.Value.Place == _shown.Place;
        _pin.Alpha = _pin.Alpha.Toward(isShown ? 1 : 0, FadePerSecond * _time.Delta);
        _pin.Active = _pin.Alpha > 0;
        if (isShown) PointThere(view);
    }

    /// <summary>Whether the signpost leads to the landmark, or in the same direction. Players who look for a sight need its own sign even then.</summary>
    private bool IsOnGuidedWay(Vector3 landmark, in CameraView view) =>
        _guidedWay.Goal is { } goal
        && (goal.Place == landmark
            || (Shows != LandmarkEnum.Sight && !view.Sees(goal.Place, 0) && Landmarks.ShareWay(goal.Place, landmark, SignPlaces.MiddleOf(view))));

    private void Name(in WayGoal landmark)
    {
        _shown = landmark;
        _name.Text = landmark.Name;
        _sign.Sprite = new NamedSprite(landmark.Sign);
    }

    private void PointThere(in CameraView view)
    {
        if (Shows == LandmarkEnum.Sight) TellWay((int)MathF.Ceiling(_camera.InvokeSecondsTo(_shown.Place)));
        var way = SignPlaces.WayTo(_shown.Place, view);
        var scale = Canvas.ScaleFor(view.Screen);
        var place = SignPlaces.AtEdge(way, view.Screen);
        var size = _pin.ScreenBox.Size;
        _arrow.Rotation = SignPlaces.TurnTo(way);
        // The place counts from the middle of the screen in canvas units, the box in pixels. At a
        // scale of 2, a place 300 units aside lies 600 pixels from the middle, and a shift of 40
        // pixels moves the pin by 20 units.
        _aside = _room.FindWay(Box.Around(view.Screen / 2 + place * scale, size.X, size.Y), SignRank.Name, _aside, sign: _pin);
        _pin.Position = new Vector3(place + _aside / scale, 0);
    }

    private void TellWay(int seconds)
    {
        if (seconds == _seconds) return;
        _seconds = seconds;
        _way.Text = $"{TimeUtils.ToLength(seconds)} away";
    }
}
