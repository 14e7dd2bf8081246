namespace Quenvell.Game;

/// <summary>Shows the equipment that waits for the player. It has a label until the player is there, and a click on the label starts a flight to it.</summary>
public sealed class BonusEquipmentView : DrawnComponent
{
    /// <summary>Distance between the mark and the end of the flight, as a share of the mark's radius. The pilot then hides neither.</summary>
    internal const float Before = 1.2f;

    private const float RisePerSecond = 2.5f;

    /// <summary>Offset of the label, which is nearer to the camera than the mark.</summary>
    internal static readonly Vector3 ToLabel = new(-11, 0.3f, -11);

    [Content] private readonly SceneObject _label = null!;
    [Content] private readonly SceneObject _body = null!;
    [Content] private readonly Button _flight = null!;

    [Service] private readonly World _world = null!;
    [Service] private readonly BonusEquipmentPainter _painter = null!;
    [Service] private readonly GroundLights _lights = null!;
    [Service] private readonly CameraModel _camera = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private float _age;
    private float _nearness;
    private bool _isReached;

    public override void Draw(Frame frame)
    {
        if (FindPlace() is not { } place) return;
        _painter.Draw(frame, place, _age, _nearness);
        _lights.Add(BonusEquipmentPainter.Lamp(place));
    }

    protected override void Created()
    {
        _signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, Object.Lifetime);
        _flight.Clicked += Fly;
    }

    protected override void Updated()
    {
        var place = FindPlace();
        _age = place is null ? 0 : _age + _time.Delta;
        _nearness = _nearness.Toward(_isReached ? 1 : 0, RisePerSecond * _time.Delta);
        _label.Active = _body.Active = place is not null && !_isReached;
        if (place is not { } found) return;
        _label.Jump(found + ToLabel);
        _body.Jump(found + new Vector3(0, BonusEquipmentPainter.HoverHeight, 0));
    }

    private void Fly()
    {
        if (FindPlace() is { } place) _camera.InvokeFly(place - Before * BonusEquipmentPainter.Radius * CameraGround.Ahead);
    }

    private void OnProximity(GameEntityProximityDetectionSignal signal)
    {
        if (signal.GameEntityType == GameEntityTypeEnum.PickupEquipmentItem)
            _isReached = signal.HasEntered;
    }

    private Vector3? FindPlace()
    {
        var item = _world.Singleton<BonusEquipmentPickUpItemComponentData>();
        return item.Exists ? _world.Get<Transform>(item.Entity).Position : null;
    }
}
