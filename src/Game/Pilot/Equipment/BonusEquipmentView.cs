namespace Quenvell.Game;

/// <summary>Shows the equipment that waits for the player. It has a label until the player is there.</summary>
public sealed class BonusEquipmentView : DrawnComponent
{
    private const float RisePerSecond = 2.5f;

    /// <summary>Offset of the label, which is nearer to the camera than the mark.</summary>
    private static readonly Vector3 ToLabel = new(-11, 0.3f, -11);

    [Content] private readonly SceneObject _label = null!;

    [Service] private readonly World _world = null!;
    [Service] private readonly BonusEquipmentPainter _painter = null!;
    [Service] private readonly GroundLights _lights = null!;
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

    protected override void Created() => _signalBus.Subscribe<GameEntityProximityDetectionSignal>(OnProximity, Object.Lifetime);

    protected override void Updated()
    {
        var place = FindPlace();
        _age = place is null ? 0 : _age + _time.Delta;
        _nearness = _nearness.Toward(_isReached ? 1 : 0, RisePerSecond * _time.Delta);
        _label.Active = place is not null && !_isReached;
        if (place is { } found) _label.Jump(found + ToLabel);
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
