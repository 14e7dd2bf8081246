namespace Quenvell.Game;

/// <summary>Shows the initial singularity and plays its hum. In space, a black hole replaces it, which flares up when it takes a load, too.</summary>
public sealed class InitialSingularityView : DrawnComponent
{
    private const float SecondsToCall = 0.6f;

    [Service] private readonly World _world = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;
    [Service] private readonly SingularityPainter _painter = null!;
    [Service] private readonly SingularitySurge _surge = null!;
    [Service] private readonly GroundLights _lights = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly PlayerStorageManager _storage = null!;

    private AudioSource _hum = null!;
    private bool _isThere;

    /// <summary>Strength of the waves that call a player with a full storage, from 0 to 1.</summary>
    private float _call;

    public override void Draw(Frame frame)
    {
        var singularity = _world.Singleton<InitialSingularityComponentData>();
        if (!singularity.Exists) return;
        ref readonly var place = ref _world.Get<Transform>(singularity.Entity);
        _surge.Draw(frame, place.Position, place.Scale);
        if (_views.IsInSpace) return;
        var flare = Math.Max(_surge.GlowAt(frame.Time), SingularitySurge.CallAt(frame.Time) * _call);
        _painter.Draw(frame, place.Position, place.Scale, flare);
        if (_call > 0) _surge.DrawCall(frame, place.Position, place.Scale, _call);
        _lights.Add(SingularityPainter.Lamp(place.Position, flare));
    }

    protected override void Created()
    {
        _hum = Object.Get<AudioSource>()!;
        _signalBus.Subscribe<PlayerStorageUnloadSignal>(signal => _surge.Begin(_time.Elapsed, CollectionUtils.Sum(signal.Resources)), Object.Lifetime);
    }

    protected override void Updated()
    {
        _call = _call.Toward(_storage.FreeSpace == 0 ? 1 : 0, _time.Delta / SecondsToCall);
        var isThere = _world.Singleton<InitialSingularityComponentData>().Exists;
        if (isThere == _isThere) return;
        _isThere = isThere;
        if (isThere) _hum.Play();
        else _hum.Stop();
    }

    protected override void Disabled()
    {
        base.Disabled();
        _isThere = false;
    }
}
