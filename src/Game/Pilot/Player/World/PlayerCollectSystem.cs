namespace Quenvell.Game.ECS;

/// <summary>
/// Collects particles within the player's reach. Inside the singularity nothing is collected. At a visited field, particles from the whole field are collected.
/// The last particles of a field, a star or a lesson can be collected from further away, so that the player doesn't have to search for them. Those of a field
/// also come to a player who has just unloaded nearby, since a gluon field can't be fed before it is empty.
/// </summary>
[Requires<PlayerCharacterComponentData>, Reads<Transform>, Writes<ParticleComponentData>]
public sealed class PlayerCollectSystem(
    World world, ProximityGrid grid, PlayerStorageManager storage, CollectionReach ring, GenericFieldsManager fields, VisitedField visited,
    InitialSingularityReach singularity, PlayerCatch caught)
    : IWorldSystem
{
    private const int Last = 3;
    private const float FartherForLast = 2;

    /// <summary>From beside the singularity, the player reaches the nearest fields with this.</summary>
    private const float FartherForLastOfField = 36;

    /// <summary>From one side of a star's core, the player reaches most of the other side with this.</summary>
    private const float FartherForLastOfStar = 150;

    /// <summary>Distance up to which particles outside a field still belong to it, since they may be pushed out.</summary>
    private const float Outskirts = 5;

    private readonly Query _wanted = world.Query<TutorialParticleComponentData, ParticleComponentData>();
    private readonly Query _thrown = world.Query<StarExplosionParticleComponentData, ParticleComponentData>();

    public void Update()
    {
        if (storage.BlockResourceGameInteractions) return;
        var player = world.PlayerPlace();
        if (singularity.Covers(player)) return;
        caught.Begin();
        var reach = ring.Radius;
        Gather(player, reach, static (_, _) => true);
        if (_wanted.Count is > 0 and <= Last) Gather(player, reach * FartherForLast, static (system, particle) => system._wanted.Has(particle));
        if (_thrown.Count is > 0 and <= Last) Gather(player, reach + FartherForLastOfStar, static (system, particle) => system._thrown.Has(particle));
        Gather(player, reach + FartherForLastOfField, static (system, particle) => system.IsLastOfField(particle));
        if (visited.Current is { } field && Vector3.Distance(field.Place, player.Flat()) < field.Radius + reach)
            Gather(field.Place, field.Radius + Outskirts, static (system, particle) => system.IsOfVisited(particle));
        caught.End();
    }

    private void Gather(Vector3 place, float reach, Func<PlayerCollectSystem, Entity, bool> isMeant)
    {
        foreach (var particle in grid.Near(place, reach, (uint)CollisionLayerEnum.Particle))
        {
            if (isMeant(this, particle)) caught.Take(particle);
        }
    }

    private bool IsLastOfField(Entity particle) =>
        world.TryGet<HotSpotParticleComponentData>(particle, out var field)
        && fields.GetHotSpotDataByGUID(field.OwnerUID).HotSpot is { ParticlesRemainToCollect: <= Last };

    private bool IsOfVisited(Entity particle) =>
        world.TryGet<HotSpotParticleComponentData>(particle, out var field) && field.OwnerUID == visited.Current?.OwnerUID;
}
