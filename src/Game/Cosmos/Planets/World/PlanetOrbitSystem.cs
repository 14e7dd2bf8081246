namespace Quenvell.Game.ECS;

/// <summary>
/// Moves the planets along their orbits. The free orbit's marker stands still. While another scene replaces the game, the pilot can't fly along, so the planets
/// wait for them.
/// </summary>
[Before<FixedStep>, Reads<PlanetComponentData>, Writes<Transform>]
public sealed class PlanetOrbitSystem(World world, FeatureScenes otherScenes, GameTime time) : IWorldSystem
{
    private readonly Query _planets = world.Query<PlanetComponentData, Transform>();

    public void Update()
    {
        if (otherScenes.AreShown) return;
        foreach (var entities in _planets)
        {
            var planets = entities.Span<PlanetComponentData>();
            var places = entities.Span<Transform>();
            for (var i = 0; i < planets.Length; i++)
            {
                if (!planets[i].IsSlot) places[i].Position = planets[i].PlaceAfter(places[i].Position, time.Delta);
            }
        }
    }
}
