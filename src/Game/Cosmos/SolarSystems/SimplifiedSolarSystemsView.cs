namespace Quenvell.Game;

/// <summary>Shows the solar systems of a sector from far above, each in the state of its star.</summary>
public sealed class SimplifiedSolarSystemsView : DrawnComponent
{
    /// <summary>Seconds between the payment of a site and the first light of its star.</summary>
    private const float SecondsToIgnite = 3.2f;

    /// <summary>Additional brightness of a star that has just begun its life, and the seconds in which it fades.</summary>
    private const float FirstFlash = 4, SecondsOfFlash = 4;

    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly SolarSystemController _systems = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly FarStarPainter _painter = null!;
    [Service] private readonly TimeProvider _clock = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Newcomer _exploded = null!;
    private Newcomer _ignited = null!;
    private Newcomer _born = null!;

    public override void Draw(Frame frame)
    {
        if (_sector.ShownSector is null) return;
        foreach (var system in _systems.GetDataFromSave())
        {
            if (frame.View.Sees(system.Position, FarStarPainter.DustRadius) && _stars.GetDataFromSave(system.UID) is { } star)
                _painter.Draw(frame, star, LookOf(star));
        }
    }

    protected override void Created()
    {
        base.Created();
        _exploded = new Newcomer(_time);
        _ignited = new Newcomer(_time);
        _born = new Newcomer(_time);
        _signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, Object.Lifetime);
        _signalBus.Subscribe<UpdateTimeSignal>(OnTimer, Object.Lifetime);
    }

    private void OnTimer(UpdateTimeSignal signal)
    {
        if (signal.Id == CompletedActionTypeEnum.StarBuild) _born.Begin(signal.GUID);
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.Explosion) _exploded.Begin(signal.GUID);
        else if (signal.StarState == StarStateEnum.Build) _ignited.Begin(signal.GUID);
    }

    private FarStarLook LookOf(StarData star)
    {
        var isGrowing = star.CurrentStarState == StarStateEnum.Build;
        return new FarStarLook(
            _exploded.SecondsOf(star.StarUID),
            Ignited: isGrowing ? _ignited.PartOf(star.StarUID, SecondsToIgnite) : 1,
            Grown: isGrowing ? star.GetStateProgress(_clock.GetUtcNow()) : 1,
            FirstFlash * (1 - _born.PartOf(star.StarUID, SecondsOfFlash)));
    }
}
