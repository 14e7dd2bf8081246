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
    private const double SecondsToAdmire = 2.4;

    /// <summary>A graviton is dimmed while the pilot hovers over it, since both are white. The dimming ends between these two distances.</summary>
    private const float Under = 8, Beside = 22, LightUnderPlayer = 0.4f;

    /// <summary>The reach becomes visible over this distance from its edge. Inside, the field matters more to the player.</summary>
    private const float ReachFades = 14;

    /// <summary>Brightness of the reach around a field that needs feeding, which has a rim of its own.</summary>
    private const float ReachWhileUnfed = 0.35f;

    /// <summary>A graviton with a string needs no player, so it is dimmed between these two distances from them.</summary>
    private const float Near = 30, Far = 70;

    private const float LightOfFar = 0.8f, ReachOfFar = 0.35f;

    [Service] private readonly GravitonPainter _painter = null!;
    [Service] private readonly GravitonCycle _cycle = null!;
    [Service] private readonly GroundLights _lights = null!;
    [Service] private readonly GravitonManager _manager = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly Debut _debut = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly PlayerManager _player = null!;
    [Service] private readonly MagneticFieldsMediator _gluons = null!;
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
        _signalBus.Subscribe<CreateGravitonSignal>(Welcome, Object.Lifetime);
    }

    private void Welcome()
    {
        var graviton = _manager.GravitonDataList[^1];
        _newest = (graviton, _time.Elapsed);
        _debut.Begin(graviton.WorldPosition, Debut.Beside, SecondsToAdmire, Object.Lifetime);
    }

    private DrawnGraviton Drawn(in GravitonComponentData data, Vector3 place, float own, double time)
    {
        var sinceBeat = (float)Math.Min(time - data.SwallowedAt - SwallowingSeconds, LongAgo);
        var fill = (float)data.Graviton.CountStored() / data.Graviton.StorageCapacity;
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
        var reachLight = Math.Clamp((away - data.Reach) / ReachFades, 0, _gluons.NeedsFeeding(data.Graviton.ParentUID) ? ReachWhileUnfed : 1);
        if (data.Graviton.HasConveyorBelt)
        {
            var far = Ease.Smooth.At(Math.Clamp((away - Near) / (Far - Near), 0, 1));
            (light, reachLight) = (light * float.Lerp(1, LightOfFar, far), reachLight * float.Lerp(1, ReachOfFar, far));
        }

        var (cycle, beat) = sinceBeat < 0 ? (1, LongAgo) : (_cycle.At(data.Graviton), sinceBeat);
        var isReady = fill >= 1 && !data.Graviton.HasConveyorBelt;
        return new DrawnGraviton(place, data.Reach, cycle, beat, fill, own, size, light, reachLight, isReady);
    }
}
