namespace Quenvell.Game;

/// <summary>Shows the solar systems of a sector from far above, each in the state of its star.</summary>
public sealed class SimplifiedSolarSystemsView : DrawnComponent
{
    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly SolarSystemController _systems = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly FarStarPainter _painter = null!;
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameTime _time = null!;

    private Newcomer _exploded = null!;

    public override void Draw(Frame frame)
    {
        if (_sector.ShownSector is null) return;
        foreach (var system in _systems.GetDataFromSave())
        {
            if (frame.View.Sees(system.Position, FarStarPainter.DustRadius) && _stars.GetDataFromSave(system.UID) is { } star)
                _painter.Draw(frame, star, _exploded.SecondsOf(star.StarUID));
        }
    }

    protected override void Created()
    {
        base.Created();
        _exploded = new Newcomer(_time);
        _signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, Object.Lifetime);
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        if (signal.StarState == StarStateEnum.Explosion) _exploded.Begin(signal.GUID);
    }
}
