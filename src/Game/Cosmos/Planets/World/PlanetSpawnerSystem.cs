namespace Quenvell.Game.ECS;

public sealed class PlanetSpawnerSystemParameters : ISystemParameters
{
    /// <summary>All planets that the solar system should have, including the free orbit.</summary>
    public IReadOnlyList<PlanetComponentData> Planets = [];

    /// <summary>Whether missing planets have just been built and start at that place. Otherwise they start anywhere on their orbits.</summary>
    public bool IsNew;
}

/// <summary>Adds missing planets and removes what no longer exists, such as the free orbit on which a planet was built.</summary>
public sealed class PlanetSpawnerSystem(World world, SeededRandom random)
    : ScenarioSystem<PlanetSpawnerSystemParameters>(SystemTypeEnum.PlanetSpawnerSystem)
{
    private readonly Query _planets = world.Query<PlanetComponentData>();

    protected override void Run(PlanetSpawnerSystemParameters parameters)
    {
        var missing = parameters.Planets.ToHashSet();
        var commands = world.Commands(PlaybackPoint.BeginSimulation);
        foreach (var entity in _planets.InOrder())
        {
            if (!missing.Remove(world.Get<PlanetComponentData>(entity))) commands.Destroy(entity);
        }

        foreach (var planet in parameters.Planets.Where(missing.Contains))
        {
            var entity = GameEntityComponentData.SpawnDetection(
                commands, planet.Planet.UID, planet.IsSlot ? GameEntityTypeEnum.PlanetSlot : GameEntityTypeEnum.Planet,
                planet.IsSlot || parameters.IsNew ? planet.SlotPosition : AnyPosition(planet), PlanetComponentData.Reach);
            commands.Add(entity, planet);
        }
    }

    private Vector3 AnyPosition(in PlanetComponentData planet) => planet.Centre + Bearing.At(random.Part() * MathF.Tau) * planet.OrbitRadius;
}
