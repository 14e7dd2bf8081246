namespace Quenvell.Game;

/// <summary>Shows the solar systems of a sector from far above, each in the state of its star.</summary>
public sealed class SimplifiedSolarSystemsView : DrawnComponent
{
    [Service] private readonly GalaxySectorController _sector = null!;
    [Service] private readonly SolarSystemController _systems = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly FarStarPainter _painter = null!;

    public override void Draw(Frame frame)
    {
        if (_sector.ShownSector is null) return;
        foreach (var system in _systems.GetDataFromSave())
        {
            if (frame.View.Sees(system.Position, FarStarPainter.DustRadius) && _stars.GetDataFromSave(system.UID) is { } star) _painter.Draw(frame, star);
        }
    }
}
