namespace Quenvell.UI;

/// <summary>Shows the place to which the player has to fly. The mark fades when they are there.</summary>
public sealed class ReachPointsView : DrawnComponent
{
    private const float SecondsToAppear = 0.4f;

    /// <summary>Radius of the ring, which the player's circle only has to touch.</summary>
    private const float Radius = 13;

    [Service] private readonly World _world = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly GroundLights _lights = null!;
    [Service] private readonly ReachPointPainter _painter = null!;

    private Query _points = null!;
    private Vector3 _place;
    private float _strength;

    public override void Draw(Frame frame)
    {
        if (_strength <= 0) return;
        _painter.Draw(frame, _place, Radius, _strength);
        _lights.Add(ReachPointPainter.Lamp(_place, _strength));
    }

    protected override void Created() => _points = _world.Query<ReachPointComponentData, Transform>();

    protected override void Updated()
    {
        var point = _points.First();
        if (point != Entity.None) _place = _world.Get<Transform>(point).Position;
        _strength = _strength.Toward(point == Entity.None ? 0 : 1, _time.Delta / SecondsToAppear);
    }
}
