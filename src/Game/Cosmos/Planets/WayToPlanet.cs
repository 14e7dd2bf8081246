namespace Quenvell.Game;

/// <summary>Takes the player to a planet: through the wormhole, to its star, and down to it. Who steers on the way goes where he likes.</summary>
public sealed class WayToPlanet(
    StarMediator stars, PlanetMediator planets, SpaceMediator space, GameECSViewsManager layers, CameraModel camera, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    private PlanetData? _goal;
    private bool _isFlying;

    public void Initialize()
    {
        signalBus.Subscribe<WormholeAnimationEndSignal>(OnTravelled, lifetime);
        signalBus.Subscribe<ZoomEndSignal>(GoOn, lifetime);
        signalBus.Subscribe<CameraPositionFinishSignal>(OnArrived, lifetime);
        signalBus.Subscribe<OnStartFollowPlanetSignal>(() => _goal = null, lifetime);
    }

    public void Take(PlanetData planet)
    {
        (_goal, _isFlying) = (planet, false);
        if (layers.CurrentLayerType == LayerTypeEnum.Space) GoOn();
        else signalBus.Fire(new WormholeSignal { LayerToSwitch = LayerTypeEnum.Space, IsNextLayer = true });
    }

    private void OnTravelled()
    {
        if (layers.CurrentLayerType != LayerTypeEnum.Space) _goal = null; // The way was closed, or he has gone elsewhere.
        GoOn();
    }

    private void GoOn()
    {
        if (_goal is null || _isFlying || layers.CurrentLayerType != LayerTypeEnum.Space) return;
        if (space.GetCurrentSolarSystem() == _goal.ParentUID)
        {
            if (planets.GetCurrentPlanetPosition(_goal.UID) is not { } place) return;
            _goal = null;
            camera.InvokeFly(place);
        }
        else if (space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem)
        {
            signalBus.Fire(new BackToGalaxyViewSignal());
        }
        else if (stars.GetDataFromSave(_goal.ParentUID) is { } star)
        {
            _isFlying = true;
            camera.InvokeFly(star.StarPosition);
        }
    }

    private void OnArrived()
    {
        if (_goal is null || !_isFlying) return;
        _isFlying = false;
        signalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = _goal.ParentUID, TilePosition = layers.CurrentTilePosition });
    }
}
