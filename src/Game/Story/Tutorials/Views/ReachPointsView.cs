namespace Quenvell.UI;

/// <summary>Shows the place to which the player has to fly. The mark fades when they are there.</summary>
public sealed class ReachPointsView : DrawnComponent
{
    private const float SecondsToAppear = 0.4f;

    /// <summary>Radius of the ring, which the player's circle only has to touch.</summary>
    private const float Radius = 13;

    private World _world = null!;
    private Query _points = null!;
    private GameTime _time = null!;
    private GroundLights _lights = null!;
    private ReachPointPainter _painter = null!;
    private Vector3 _place;
    private float _strength;

    public void Init(World world, GameTime time, GroundLights lights, ReachPointPainter painter)
    {
        (_world, _time, _lights, _painter) = (world, time, lights, painter);
        _points = world.Query<ReachPointComponentData, Transform>();
    }

    public override void Draw(Frame frame)
    {
        if (_strength <= 0) return;
        _painter.Draw(frame, _place, Radius, _strength);
        _lights.Add(ReachPointPainter.Lamp(_place, _strength));
    }

    protected override void Updated()
    {
        var point = _points.First();
        if (point != Entity.None) _place = _world.Get<Transform>(point).Position;
        _strength = _strength.Toward(point == Entity.None ? 0 : 1, _time.Delta / SecondsToAppear);
    }
}
