namespace Quenvell.Game;

/// <summary>Takes the player to a place in the sector, even from inside a solar system. The journey ends if they steer.</summary>
public sealed class WayToSite(SpaceMediator space, WayToSector wayOut, CameraModel camera, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private Vector3? _site;

    public void Initialize()
    {
        signalBus.Subscribe<ZoomEndSignal>(GoOn, lifetime);
        signalBus.Subscribe<ChangeLayerSignal>(GiveUp, lifetime);
        camera.WhenPlayerMoves(GiveUp, lifetime);
    }

    public void Take(Vector3 site)
    {
        _site = site;
        if (space.IsOverSector) GoOn();
        else wayOut.Take();
    }

    private void GiveUp() => _site = null;

    private void GoOn()
    {
        if (_site is { } site && space.IsOverSector) camera.InvokeFly(site);
    }
}
