namespace Quenvell.Game;

public sealed class GravitonsView : DrawnComponent
{
    /// <summary>Seconds that particles take to reach the core. Then the core flares up and the next cycle becomes visible.</summary>
    private const float SwallowingSeconds = 1;

    /// <summary>Seconds after which the flare of a beat is over.</summary>
    private const float LongAgo = 10;

    [Service] private readonly GravitonPainter _painter = null!;
    [Service] private readonly GravitonCycle _cycle = null!;
    [Service] private readonly GroundLights _lights = null!;
    [Service] private readonly World _world = null!;

    private Query _gravitons = null!;

    public override void Draw(Frame frame)
    {
        foreach (var (entity, graviton, place) in _gravitons.Each<Entity, GravitonComponentData, Transform>())
        {
            if (!frame.View.Sees(place.Position, graviton.Reach)) continue;
            var drawn = Drawn(graviton, place.Position, SeededRandom.PartOf(entity.Id), frame.Time);
            _painter.Draw(frame, drawn);
            _lights.Add(GravitonPainter.Lamp(drawn));
        }
    }

    protected override void Created() => _gravitons = _world.Query<GravitonComponentData, Transform>();

    private DrawnGraviton Drawn(in GravitonComponentData data, Vector3 place, float own, double time)
    {
        var sinceBeat = (float)Math.Min(time - data.SwallowedAt - SwallowingSeconds, LongAgo);
        var (cycle, beat) = sinceBeat < 0 ? (1, LongAgo) : (_cycle.At(data.Graviton), sinceBeat);
        return new DrawnGraviton(place, data.Reach, cycle, beat, data.Graviton.Fill, own);
    }
}
