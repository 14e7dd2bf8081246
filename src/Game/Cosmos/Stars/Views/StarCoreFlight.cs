/*
 * Starts a flight when the star shown in space enters the SupernovaRemnant state, and draws the
 * shrinking core along it until it arrives. OnStar stores path and radius once, and Draw derives
 * everything else from the frame time.
 */
namespace Quenvell.Game;

/// <summary>Lets the core of a star fly to its balance when the player takes it.</summary>
public sealed class StarCoreFlight : DrawnComponent
{
    /// <summary>Size at the end of the flight, relative to the core.</summary>
    private const float Smallest = 0.125f;

    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly StarMediator _stars = null!;
    [Service] private readonly StarCorePainter _painter = null!;
    [Service] private readonly ParticleCollectAnimation _animation = null!;
    [Service] private readonly BalancePlaces _balances = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private CollectAnimationComponentData? _flight;
    private float _radius;

    public override void Draw(Frame frame)
    {
        // Draws nothing before the first flight or once the way has reached 1. The finished flight
        // stays stored until the next one replaces it.
        if (_flight is not { } flight || flight.WayAt(frame.Time) is not (< 1 and var way)) return;
        // Halfway, the radius is 0.5625 of that at the start.
        _painter.Draw(frame, Vector3.Lerp(flight.StartPosition, flight.TargetPosition, way), _radius * float.Lerp(1, Smallest, way));
    }

    protected override void Created()
    {
        base.Created();
        _signalBus.Subscribe<StarStateUpdatedSignal>(OnStar, Object.Lifetime);
    }

    private void OnStar(StarStateUpdatedSignal signal)
    {
        // Other stars can change state too, but just the shown one has a core in view.
        if (signal.StarState != StarStateEnum.SupernovaRemnant || _space.ShownStar is not { } star || star.StarUID != signal.GUID) return;
        _flight = _animation.Flight(star.StarPosition, _balances.Find(ResourceTypeEnum.StarCore));
        _radius = _stars.GetStarConfigurations()[star.StarType].Radius * StarCorePainter.Size;
    }
}
