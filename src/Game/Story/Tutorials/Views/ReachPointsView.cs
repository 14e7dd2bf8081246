namespace Quenvell.UI;

/// <summary>Shows the places that the player is asked to fly to, and lets the last one fade when he is there.</summary>
public sealed class ReachPointsView : DrawnComponent
{
    private const float SecondsToAppear = 0.4f;

    private World _world = null!;
    private Query _points = null!;
    private GameTime _time = null!;
    private GroundLights _lights = null!;
    private ReachPointPainter _painter = null!;
    private Vector3 _place;
    private float _radius;
    private float _strength;

    public void Init(World world, GameTime time, GroundLights lights, ReachPointPainter painter)
    {
        (_world, _time, _lights, _painter) = (world, time, lights, painter);
        _points = world.Query<ReachPointComponentData, Transform>();
    }

    public override void Draw(Frame frame)
    {
        if (_strength <= 0) return;
        _painter.Draw(frame, _place, _radius, _strength);
        _lights.Add(ReachPointPainter.Lamp(_place, _strength));
    }

    protected override void Updated()
    {
        var point = _points.First();
        if (point != Entity.None) (_place, _radius) = (_world.Get<Transform>(point).Position, _world.Get<ReachPointComponentData>(point).Radius);
        _strength = Math.Clamp(_strength + (point == Entity.None ? -1 : 1) * _time.Delta / SecondsToAppear, 0, 1);
    }
}
