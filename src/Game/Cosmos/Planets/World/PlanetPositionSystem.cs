namespace Quenvell.Game.ECS;

/// <summary>Finds the planets of the solar system that is shown.</summary>
public sealed class PlanetPositionSystem(World world)
{
    private readonly Query _planets = world.Query<PlanetComponentData, Transform>();

    /// <summary>Returns null for a planet of another solar system.</summary>
    public Vector3? GetPosition(string uid)
    {
        foreach (var (planet, place) in _planets.Each<PlanetComponentData, Transform>())
        {
            if (planet.Planet.UID == uid) return place.Position;
        }

        return null;
    }
}
