namespace Quenvell.Game.ECS;

/// <summary>Notices when the player has caught all particles that they were asked to.</summary>
[Requires<TutorialHotSpotComponentData>, Reads<ParticleComponentData>, After<PlayerCollectSystem>]
public sealed class TutorialHotSpotParticleCollectSystem(World world, TutorialAdapter tutorials) : IWorldSystem
{
    private readonly Query _left = world.Query<TutorialParticleComponentData, ParticleComponentData>();

    public void Update()
    {
        if (!_left.IsEmpty) return;
        world.Destroy(world.Singleton<TutorialHotSpotComponentData>().Entity);
        tutorials.AllHotSpotParticlesCollected();
    }
}
