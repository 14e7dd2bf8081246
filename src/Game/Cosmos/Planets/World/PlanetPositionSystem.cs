namespace Quenvell.Game.ECS;

/// <summary>Finds the planets of the solar system that is shown.</summary>
public sealed class PlanetPositionSystem(World world)
{
    private readonly Query _planets = world.Query<PlanetComponentData, Transform>();

    /// <summary>Returns null for a planet of another solar system.</summary>
    public Vector3? GetPosition(string uid)
    {
        foreach (var entities in _planets)
        {
            var planets = entities.Span<PlanetComponentData>();
            for (var i = 0; i < planets.Length; i++)
            {
                if (planets[i].Planet.UID == uid) return entities.Span<Transform>()[i].Position;
            }
        }

        return null;
    }
}
