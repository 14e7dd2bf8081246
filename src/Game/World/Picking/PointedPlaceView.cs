namespace Quenvell.Game;

/// <summary>
/// Highlights the ground of the object under the pointer, and the goal of the player's flight. Objects are only highlighted after the pointer has moved, and
/// until the player steers or flies.
/// </summary>
public sealed class PointedPlaceView : DrawnComponent
{
    private const float FadePerSecond = 7;
    private const float Height = 0.2f;

    /// <summary>Distance between the object's ground and the highlight, so that the object doesn't hide it.</summary>
    private const float Gap = 2.5f;

    private const int TicksBetweenLooks = 4;

    private const float SpotRadius = 7;

    /// <summary>Distance from the goal at which its mark begins to fade.</summary>
    private const float Arrival = 16;

    private static readonly Vector3 Colour = Light.FromColour(0x4AE3FF);

    [Service] private readonly Picker _picker = null!;
    [Service] private readonly CanvasPointer _pointer = null!;
    [Service] private readonly GameInputModel _input = null!;
    [Service] private readonly WindowsModel _windows = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly RenderAssets _assets = null!;

    private Material _mark = null!;
    private Vector2 _pointerBefore;
    private Picked _shown;
    private float _strength;
    private bool _isAiming;

    /// <summary>Middle of the object under the pointer, or null if there is none.</summary>
    public Vector3? Place { get; private set; }

    public override void Draw(Frame frame)
    {
        if (_strength > 0) frame.Lay(_mark, Instance.Mark(_shown.Place with { Y = Height }, _shown.Radius + Gap, Colour, _strength));
        if (!_camera.IsOwnWay || _camera.InvokeFlightGoal() is not { } spot || _player.GetPlayerPosition() is not { } player) return;
        var left = Vector3.Distance(player.Flat(), spot.Flat()) / Arrival;
        frame.Lay(_mark, Instance.Mark(spot with { Y = Height }, SpotRadius, Colour, Math.Min(1, left)));
    }

    protected override void Created()
    {
        _mark = _assets.Material("Picking/Pointed");
        _camera.WhenPlayerMoves(() => _isAiming = false, Object.Lifetime);
    }

    protected override void Updated()
    {
        if (_pointer.Position != _pointerBefore) (_pointerBefore, _isAiming) = (_pointer.Position, true);
        if (_time.Tick % TicksBetweenLooks == 0)
        {
            var found = Find();
            Place = found?.Place;
            if (found is { } picked && (_strength == 0 || picked.Place == _shown.Place)) _shown = picked;
        }

        _strength = _strength.Toward(Place == _shown.Place ? 1 : 0, FadePerSecond * _time.Delta);
    }

    /// <summary>
    /// Finds the object under the pointer. Space has no highlights, since players fly with labels there. An object isn't highlighted while the player is at it.
    /// </summary>
    private Picked? Find()
    {
        if (!_isAiming || _input.IsBlocked || _windows.CoversWorld || _views.IsInSpace) return null;
        if (_pointer.TakesPointer(_pointer.Position) || _camera.InvokeCameraRayRequested(_pointer.Position) is not { } ray) return null;
        return _picker.Find(ray, InputAdapter.RayLength) is { } found && _player.GetPlayerPosition() is { } player
            && Vector3.Distance(player.Flat(), found.Place.Flat()) > found.Radius
            ? found
            : null;
    }
}
