namespace Quenvell.Game.ECS;

public sealed class PlanetSpawnerSystemParameters : ISystemParameters
{
    /// <summary>All that the solar system is to have, with its free place.</summary>
    public IReadOnlyList<PlanetComponentData> Planets = [];

    /// <summary>What is missing has just been built and begins at its place; otherwise it may be anywhere on its way.</summary>
    public bool IsNew;
}

/// <summary>Adds the planets that are missing and takes away what has gone, such as the place that a planet was built on.</summary>
public sealed class PlanetSpawnerSystem(World world) : ScenarioSystem<PlanetSpawnerSystemParameters>(SystemTypeEnum.PlanetSpawnerSystem)
{
    private readonly Query _planets = world.Query<PlanetComponentData>();
    private readonly SeededRandom _chance = new((uint)SystemTypeEnum.PlanetSpawnerSystem);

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
                planet.IsSlot || parameters.IsNew ? planet.SlotPosition : RandomPosition(planet), planet.Reach);
            commands.Add(entity, planet);
        }
    }

    private Vector3 RandomPosition(in PlanetComponentData planet) => PlanetUtilsSystem.CalculateRandomPlanetPositionOnOrbit(
        planet.Centre, planet.SupernovaRemnantRadius, PlanetUtilsSystem.DistanceBetweenPlanets, planet.Planet.Orbit, _chance.Next());
}
