namespace Quenvell.Game;

public sealed class GravitonsView : DrawnComponent
{
    /// <summary>Seconds that particles take to reach the core. Then the core flares up and the next cycle becomes visible.</summary>
    private const float SwallowingSeconds = 1;

    /// <summary>Seconds after which the flare of a beat is over.</summary>
    private const float LongAgo = 10;

    /// <summary>A new graviton falls from this height, lands with a flare and unfolds.</summary>
    private const float HeightOfFall = 70;

    private const float SecondsToFall = 0.45f;
    private const float SecondsToUnfold = 0.7f;
    private const float Folded = 0.55f;

    /// <summary>A graviton is dimmed while the pilot hovers over it, since both are white. The dimming ends between these two distances.</summary>
    private const float Under = 8, Beside = 22, LightUnderPlayer = 0.4f;

    /// <summary>The reach becomes visible over this distance from its edge. Inside, the field matters more to the player.</summary>
    private const float ReachFades = 14;

    [Service] private readonly GravitonPainter _painter = null!;
    [Service] private readonly GravitonCycle _cycle = null!;
    [Service] private readonly GroundLights _lights = null!;
    [Service] private readonly GravitonManager _manager = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly World _world = null!;

    private Query _gravitons = null!;
    private (GravitonData? Graviton, double Time) _newest;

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

    protected override void Created()
    {
        _gravitons = _world.Query<GravitonComponentData, Transform>();
        _signalBus.Subscribe<CreateGravitonSignal>(() => _newest = (_manager.GravitonDataList[^1], _time.Elapsed), Object.Lifetime);
    }

    private DrawnGraviton Drawn(in GravitonComponentData data, Vector3 place, float own, double time)
    {
        var sinceBeat = (float)Math.Min(time - data.SwallowedAt - SwallowingSeconds, LongAgo);
        var fill = data.Graviton.Fill;
        var size = 1f;
        if (data.Graviton == _newest.Graviton)
        {
            var landed = (float)(time - _newest.Time) - SecondsToFall;
            size = float.Lerp(Folded, 1, Ease.BackOut.At(Math.Clamp(landed / SecondsToUnfold, 0, 1)));
            if (landed < 0) place.Y += HeightOfFall * (1 - MathF.Pow(1 + landed / SecondsToFall, 2));
            else if (sinceBeat > landed) sinceBeat = landed;
        }

        var away = _player.GetPlayerPosition() is { } player ? Vector3.Distance(player with { Y = place.Y }, place) : float.PositiveInfinity;
        var light = float.Lerp(LightUnderPlayer, 1, Ease.Smooth.At(Math.Clamp((away - Under) / (Beside - Under), 0, 1)));
        var reachLight = Math.Clamp((away - data.Reach) / ReachFades, 0, 1);
        var (cycle, beat) = sinceBeat < 0 ? (1, LongAgo) : (_cycle.At(data.Graviton), sinceBeat);
        return new DrawnGraviton(place, data.Reach, cycle, beat, fill, own, size, light, reachLight);
    }
}
