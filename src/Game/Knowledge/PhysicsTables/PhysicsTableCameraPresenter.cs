namespace Quenvell.Game;

/// <summary>The camera of the collection tables. The player can drag it, and the tables move it to what they show.</summary>
public sealed class PhysicsTableCameraPresenter : SceneComponent
{
    private const float UnitsOfPixel = 0.05f;
    private const float SecondsOfSwipe = 0.3f;
    private const float SmallestMove = 0.01f;
    private const float Depth = 100;

    /// <summary>Height of the window for which <see cref="UnitsOfPixel"/> holds.</summary>
    private const float Pixels = 900;

    [Service] private readonly Stage _stage = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private readonly Camera _camera = new() { IsAlone = true, Look = TablePainter.Look };
    private (Vector3 From, Vector3 To, double Start, double Seconds) _way;
    private Vector3? _told;

    /// <summary>The visible part of the table has changed.</summary>
    public event Action? CameraMovedEvent;

    /// <summary>Half the height of the picture, in cells.</summary>
    public float OrthographicSize { get; set; } = 4;

    /// <summary>Where the player begins in a table that is too large to be read as a whole.</summary>
    public Vector2 SceneCenter { get; set; }

    /// <summary>Limits for the position when the player drags the camera.</summary>
    public (Vector2 Min, Vector2 Max) PositionBoundaries { get; set; }

    public Vector2 CameraPosition => new(_camera.Position.X, _camera.Position.Y);

    /// <summary>Size of the visible part of the table, in cells.</summary>
    public Vector2 GetCameraWorldSize => new Vector2(_camera.View.Screen.X / _camera.View.Screen.Y, 1) * _camera.FlatHeight;

    /// <summary>Height of a cell in pixels.</summary>
    public float CellSize => _camera.View.Screen.Y / _camera.FlatHeight;

    /// <summary>Places the camera without a movement. It stays there until the table shows something or the player drags it.</summary>
    public void Rest(Vector2 at, float height)
    {
        Place(new Vector3(at, height));
        _camera.Jump();
    }

    /// <summary>The movement begins one tick earlier, so that it already has an effect in this tick. A swipe starts a new one in each tick.</summary>
    public void MoveTo(Vector2 place, float seconds) =>
        _way = (new Vector3(CameraPosition, _camera.FlatHeight), new Vector3(place, 2 * OrthographicSize), _time.Elapsed - GameTime.TickSeconds, seconds);

    protected override void Created()
    {
        _camera.LayerMask = 1u << Object.Layer;
        Place(new Vector3(SceneCenter, 2 * OrthographicSize));
        _signalBus.Subscribe<PhysicsTableSwipeSignal>(OnSwipe, Object.Lifetime);
        _signalBus.Subscribe<PhysicsTableTapSignal>(OnTap, Object.Lifetime);
    }

    protected override void Enabled() => _stage.Add(_camera);

    protected override void Updated()
    {
        var part = (_time.Elapsed - _way.Start) / _way.Seconds;
        if (_way.Seconds > 0)
        {
            Place(Vector3.Lerp(_way.From, _way.To, Ease.QuadOut.At((float)Math.Min(1, part))));
            if (part >= 1) _way.Seconds = 0;
        }

        var now = new Vector3(CameraPosition, _camera.FlatHeight);
        if (_told is { } told && Vector3.Distance(told, now) < SmallestMove) return;
        _told = now;
        CameraMovedEvent?.Invoke();
    }

    protected override void Disabled() => _stage.Remove(_camera);

    private void Place(Vector3 place) => (_camera.Position, _camera.FlatHeight) = (new Vector3(place.X, place.Y, -Depth), place.Z);

    private void OnSwipe(PhysicsTableSwipeSignal signal)
    {
        var target = CameraPosition - signal.Delta * (UnitsOfPixel * Pixels / _camera.View.Screen.Y);
        MoveTo(Vector2.Max(Vector2.Min(target, PositionBoundaries.Max), PositionBoundaries.Min), SecondsOfSwipe);
    }

    private void OnTap(PhysicsTableTapSignal signal)
    {
        var place = _camera.View.Ray(signal.Value).Origin;
        _signalBus.Fire(new OpenElementInfoSignal { Place = new Vector2(place.X, place.Y) });
    }
}
