namespace Quenvell.Game;

/// <summary>
/// Lets the player go on with the wheel where the camera can't go any further: from a solar system to its sector, and from the sector into the system under the
/// pointer, or else the one in the middle. Players who turn far on while they leave a solar system go on until they see the whole universe.
/// </summary>
internal sealed class WheelJourney(
    WayToSector wayOut, WayToSystem wayIn, PointedSystem system, SpaceMediator space, PlayerFreedom freedom, CameraModel camera, PlayerActions actions,
    SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ITickable
{
    /// <summary>Notches of the wheel, beyond the one that leaves a solar system, that lead on to the view of the universe.</summary>
    private const float NotchesToUniverse = 5;

    private bool _isLeaving;
    private float _notches;

    public void Initialize()
    {
        camera.ScrolledOn += GoOn;
        signalBus.Subscribe<ZoomEndSignal>(() => _isLeaving = false, lifetime);
    }

    public void Tick()
    {
        if (!_isLeaving) return;
        if (actions.GameMap.Scroll is { IsActive: true, Value.Y: < 0 and var turn }) _notches -= turn;
        if (_notches < NotchesToUniverse || !space.IsOverSector) return;
        _isLeaving = false;
        camera.InvokeZoomOut();
    }

    private void GoOn(bool isCloser)
    {
        if (!freedom.CanSetOut) return;
        if (!isCloser && wayOut.IsOpen)
        {
            wayOut.Take();
            (_isLeaving, _notches) = (true, 0);
        }
        else if (isCloser && space.IsOverSector && system.Find() is { } star)
        {
            wayIn.Take(star, followsGoal: false); // Who turns the wheel only wants to look.
        }
    }
}
