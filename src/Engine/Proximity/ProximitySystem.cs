/*
 * Remembers which sensor and circle pairs overlap, and reports only the differences between ticks.
 * Update empties the change list, lets HasLeft drop and report pairs that have ended, and then
 * lets FindNew add new ones. Both sides measure with PlaceOf, so they agree on where a sensor is
 * and how far it reaches.
 */
namespace Corvamere.Engine;

/// <summary>
/// Finds out in each tick which sensors have entered or left a circle. An entity that is destroyed, disabled or loses its circle counts as left in the same
/// tick. All leavings are listed before the first entering. Later systems in the presentation group can read the changes.
/// </summary>
[RunsIn(SystemGroup.Presentation), Reads<Transform>, Reads<ProximityCircle>, Reads<ProximitySensor>]
public sealed class ProximitySystem : IWorldSystem
{
    private readonly World _world;
    private readonly Query _sensors, _circles;
    private readonly HashSet<(Entity Sensor, Entity Other)> _inside = [];
    private readonly Predicate<(Entity, Entity)> _hasLeft;
    private readonly List<ProximityChange> _changes = [];

    public ProximitySystem(World world)
    {
        _world = world;
        _sensors = world.Query<ProximitySensor, Transform>();
        _circles = world.Query<ProximityCircle, Transform>();
        // Kept in a field so that Update doesn't create a new delegate in each tick.
        _hasLeft = HasLeft;
    }

    /// <summary>
    /// This is the live list, which the next Update clears, so readers must copy changes that they
    /// want to keep longer.
    /// </summary>
    public IReadOnlyList<ProximityChange> Changes => _changes;

    public void Update()
    {
        _changes.Clear();
        _inside.RemoveWhere(_hasLeft);
        foreach (var archetype in _sensors)
        {
            var sensors = archetype.Span<ProximitySensor>();
            for (var i = 0; i < sensors.Length; i++) FindNew(archetype.Entities[i], sensors[i].Categories);
        }
    }

    private void FindNew(Entity sensor, uint categories)
    {
        var (place, reach) = PlaceOf(sensor);
        foreach (var archetype in _circles)
        {
            var circles = archetype.Span<ProximityCircle>();
            var transforms = archetype.Span<Transform>();
            for (var i = 0; i < circles.Length; i++)
            {
                if ((circles[i].Category & categories) == 0 || !circles[i].Touches(transforms[i], place, reach)) continue;
                var other = archetype.Entities[i];
                // A sensor with a circle of its own also turns up among the circles and must not
                // notice itself. Add returns false for a known pair, so a lasting overlap is
                // reported once.
                if (other != sensor && _inside.Add((sensor, other))) _changes.Add(new ProximityChange(sensor, other, Entered: true));
            }
        }
    }

    /// <summary>
    /// Not a pure test: it also records the leaving, so call it only where the pair is then
    /// removed.
    /// </summary>
    private bool HasLeft((Entity Sensor, Entity Other) pair)
    {
        if (IsStillInside(pair.Sensor, pair.Other)) return false;
        _changes.Add(new ProximityChange(pair.Sensor, pair.Other, Entered: false));
        return true;
    }

    private bool IsStillInside(Entity sensor, Entity other)
    {
        // Has to come first, because the lines below read components that either entity may have
        // lost.
        if (!_sensors.Has(sensor) || !_circles.Has(other)) return false;
        var (place, reach) = PlaceOf(sensor);
        var circle = _world.Get<ProximityCircle>(other);
        return (circle.Category & _world.Get<ProximitySensor>(sensor).Categories) != 0 && circle.Touches(_world.Get<Transform>(other), place, reach);
    }

    private (Vector3 Place, float Reach) PlaceOf(Entity sensor)
    {
        ref var transform = ref _world.Get<Transform>(sensor);
        return (transform.Position, _world.TryGet<ProximityCircle>(sensor, out var circle) ? circle.Reach(transform) : 0);
    }
}
