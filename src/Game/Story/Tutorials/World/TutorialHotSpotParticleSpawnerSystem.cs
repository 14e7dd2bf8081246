/*
 * Spawns one task entity and up to SpawnAmount marked quarks around the given position, then
 * reports to the TutorialAdapter. TutorialHotSpotParticleCollectSystem counts on the mark: it ends
 * the task once no marked particle is left.
 */
namespace Quenvell.Game.ECS;

/// <param name="Task">Ends when the lesson no longer waits for the particles.</param>
public sealed record TutorialHotSpotParticleSpawnerSystemParameters(
    Vector2Int TilePosition, int SpawnAmount, Vector3 WorldPosition, float HotSpotRadius, Lifetime Task) : ISystemParameters;

/// <summary>Scatters quarks for the player's first catch.</summary>
public sealed class TutorialHotSpotParticleSpawnerSystem(World world, ParticleVisualizationsAspect particles, TutorialAdapter tutorials)
    : ScenarioSystem<TutorialHotSpotParticleSpawnerSystemParameters>(SystemTypeEnum.TutorialHotSpotParticleSpawnerSystem)
{
    private const string OwnerUID = "TutorialHotSpotParticleSpawner";

    /// <summary>Slow enough that a beginner needn't chase the quarks.</summary>
    private const float Speed = 3;

    private readonly EntityTemplate _task = new EntityTemplate().With<TutorialHotSpotComponentData>().With<LayerCleanupComponentData>();

    protected override void Run(TutorialHotSpotParticleSpawnerSystemParameters parameters)
    {
        // A lesson that is already over gets neither quarks nor a report.
        if (parameters.Task.Ended) return;
        var commands = world.Commands(PlaybackPoint.EndSimulation);
        // Task and quarks share one command buffer. If the task appeared before the quarks, the
        // collect system would find none left and end it at once.
        commands.Spawn(_task, new Transform(parameters.WorldPosition));
        for (var i = 0; i < parameters.SpawnAmount; i++)
        {
            var quark = particles.GetParticleVisualization(ResourceTypeEnum.Quark);
            // Without a prefab no further quark is tried, but the method still goes on to its
            // report.
            if (quark.Prefab is null) break;
            var offset = particles.GetRandomPointInCircle(parameters.HotSpotRadius);
            // The offset is flat, so its Y becomes the world's Z, and the height is always 0: a
            // centre of (10, 5, 20) with an offset of (2, -3) gives (12, 0, 17).
            var place = new Vector3(parameters.WorldPosition.X + offset.X, 0, parameters.WorldPosition.Z + offset.Y);
            var velocity = new Velocity(particles.GenerateRandomVectorInCircle(Speed), particles.GenerateRandomVectorInCircle(Speed / 4, Speed / 2));
            var particle = quark.Spawn(commands, new Transform(place, particles.GetRandomUniformNormalizedScale()), velocity, parameters.TilePosition);
            commands.Remove<TileOwnerComponentData>(particle); // Otherwise the quarks would disappear with their tile if the player strays.
            commands.Add<TutorialParticleComponentData>(particle);
            commands.Add(particle, new HotSpotParticleComponentData(
                OwnerUID, parameters.TilePosition, parameters.WorldPosition, HotSpotFieldTypeEnum.None, parameters.HotSpotRadius, Speed));
        }

        tutorials.HotSpotParticlesSpawned();
    }
}
