namespace Quenvell.Game.ECS;

/// <summary>Collects particles within the player's reach. Inside the singularity nothing is collected.</summary>
[Requires<PlayerCharacterComponentData>, Reads<Transform>, Writes<ParticleComponentData>]
public sealed class PlayerCollectSystem(
    World world, ProximityGrid grid, PlayerStorageManager storage, CollectionReach ring, InitialSingularityReach singularity,
    PlayerCatch caught) : IWorldSystem
{
    public void Update()
    {
        if (storage.BlockResourceGameInteractions) return;
        var player = world.PlayerPlace();
        if (singularity.Covers(player)) return;
        caught.Begin();
        foreach (var particle in grid.Near(player, ring.Radius, (uint)CollisionLayerEnum.Particle)) caught.Take(particle);
        caught.End();
    }
}
