namespace Quenvell.Game;

/// <summary>Takes the player to a place of the sector, also out of a solar system. Who steers on the way goes where he likes.</summary>
public sealed class WayToSite(GalaxySectorController sector, WayToSector wayOut, CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private Vector3? _site;

    public void Initialize()
    {
        signalBus.Subscribe<ZoomEndSignal>(GoOn, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(GiveUp, lifetime);
        camera.FlyPerformed += _ => GiveUp();
        camera.Steered += GiveUp;
    }

    public void Take(Vector3 site)
    {
        _site = site;
        if (sector.IsActive) GoOn();
        else wayOut.Take();
    }

    private void GiveUp() => _site = null;

    private void GoOn()
    {
        if (_site is { } site && sector.IsActive) camera.InvokeFly(site);
    }
}
