namespace Quenvell.Game.ECS;

/// <summary>
/// Lets everything that circles a graviton rush to a player who comes by. Particles of a field stay if a cosmic string brings them home. While the player
/// stays, a new ring forms in between, so that they see it.
/// </summary>
[After<GravitonStorageUnloadSystem>, After<FixedStep>, Requires<PlayerCharacterComponentData>]
[Reads<Transform>, Writes<GravitonComponentData>, Writes<ParticleComponentData>]
public sealed class GravitonRushSystem(
    World world, GameTime time, GravitonTouch touch, HotSpotGetterManager fields, PlayerStorageManager storage, PlayerCatch caught)
    : IWorldSystem
{
    /// <summary>
    /// On a gluon field the player expects its products at once. On a gravity field a shorter time would empty the ring before the graviton's own catch, which
    /// is several times as large.
    /// </summary>
    private const double SecondsOnGluonField = 3, SecondsToForm = 8;

    private readonly Query _gravitons = world.Query<GravitonComponentData, Transform>();
    private readonly Query _held = world.Query<GravitonParticleComponentData, ParticleComponentData>();

    public void Update()
    {
        if (storage.BlockResourceGameInteractions || storage.FreeSpace == 0) return;
        var graviton = FindNear(world.PlayerPlace().Flat());
        if (graviton == Entity.None) return;
        ref var data = ref world.Get<GravitonComponentData>(graviton);
        data.GaveAt = time.Elapsed;
        var hasString = data.Graviton.HasConveyorBelt;
        caught.Begin();
        foreach (var particle in _held.InOrder())
        {
            if (world.Get<GravitonParticleComponentData>(particle).Graviton != graviton) continue;
            if (!hasString || !world.Has<HotSpotParticleComponentData>(particle)) caught.Take(particle, isHeld: true);
        }

        caught.End();
    }

    private Entity FindNear(Vector3 player)
    {
        foreach (var (entity, graviton, place) in _gravitons.Each<Entity, GravitonComponentData, Transform>())
        {
            var seconds = time.Elapsed - graviton.GaveAt;
            if (graviton.Held == 0 || seconds < SecondsOnGluonField || !touch.IsAt(graviton, place.Position, player)) continue;
            if (seconds >= SecondsToForm || fields.GetHotSpotFieldTypeEnum(graviton.Graviton.ParentUID) == HotSpotFieldTypeEnum.Magnetic) return entity;
        }

        return Entity.None;
    }
}
