/*
 * Guides the player back to the shown star with a pin whose arrow points towards it. Each update
 * decides whether the pin is wanted, fades it towards that answer and, while it is wanted, has
 * PointTo label, turn and place it. A press sends the camera to the spot that StarHeat finds for
 * the star. Init has to supply the collaborators before Created and Updated run, since both use
 * them unchecked.
 */
namespace Quenvell.UI;

/// <summary>Shows the way back to the star of a solar system while it is out of sight. A press lets the player fly there.</summary>
public sealed class StarSign : SceneComponent
{
    private const float FadePerSecond = 4;

    [Content] private readonly Button _pin = null!;
    [Content] private readonly Widget _arrow = null!;
    [Content] private readonly Label _name = null!;

    private SolarSystemController _systems = null!;
    private StarMediator _stars = null!;
    private StarHeat _heat = null!;
    private GuidedWay _way = null!;
    private PlayerAttention _player = null!;
    private SignRoom _room = null!;
    private CameraModel _camera = null!;
    private Stage _stage = null!;
    private GameTime _time = null!;
    /// <summary>
    /// Offset that FindWay gave last, in screen units, handed back to it on the next call.
    /// </summary>
    private Vector2 _aside;

    internal void Init(
        SolarSystemController systems, StarMediator stars, StarHeat heat, GuidedWay way, PlayerAttention player, SignRoom room, CameraModel camera,
        Stage stage, GameTime time)
    {
        (_systems, _stars, _heat, _way, _player) = (systems, stars, heat, way, player);
        (_room, _camera, _stage, _time) = (room, camera, stage, time);
    }

    protected override void Created()
    {
        _pin.Alpha = 0;
        _room.Add(_pin, SignRank.Name);
        _pin.Clicked += Fly;
    }

    protected override void Updated()
    {
        var star = _systems.ShownStar;
        var isShown = star is not null && _stage.Main is { } camera && !camera.View.Sees(star.StarPosition, 0) && _player.IsFree
            && _way.Goal?.Place != star.StarPosition; // The signpost leads there.
        // A full fade takes a quarter of a second: with a Delta of 0.05 the alpha moves by 0.2.
        _pin.Alpha = Math.Clamp(_pin.Alpha + (isShown ? 1 : -1) * FadePerSecond * _time.Delta, 0, 1);
        // While it fades out, the pin stays active at its last place, since PointTo runs only for
        // a wanted pin.
        _pin.Active = _pin.Alpha > 0;
        if (isShown) PointTo(star!, _stage.Main!.View);
    }

    private void PointTo(StarData star, in CameraView view)
    {
        var (way, scale) = (SignPlaces.WayTo(star.StarPosition, view), Canvas.ScaleFor(view.Screen));
        var (place, size) = (way * SignPlaces.Reach, _pin.ScreenBox.Size);
        _name.Text = _stars.GetStarName(star.NameIndex);
        _arrow.Rotation = SignPlaces.TurnTo(way);
        // The box is in screen units, so place is multiplied by scale here and the offset is
        // divided by it below.
        _aside = _room.FindWay(Box.Around(view.Screen / 2 + place * scale, size.X, size.Y), SignRank.Name, _aside);
        _pin.Position = new Vector3(place + _aside / scale, 0);
    }

    private void Fly()
    {
        if (_systems.ShownStar is { } star) _camera.InvokeFly(_heat.FindRest(star.StarPosition));
    }
}
