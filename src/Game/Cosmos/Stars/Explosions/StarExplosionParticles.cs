namespace Quenvell.Game;

/// <summary>Keeps the particles that exploded stars have thrown out. The player catches them one by one.</summary>
public sealed class StarExplosionParticles(
    ECSManagerSystem world, World entities, LayersModel layers, PlayerManager player, SystemEdge edge, SignalBus signalBus)
    : ISpaceSteps, IParticleOwner
{
    /// <summary>How much the distance from the middle of the cloud counts, compared with the distance from the player.</summary>
    private const float Straying = 0.5f;

    private readonly Query _thrown = entities.Query<StarExplosionParticleComponentData, Transform>().With<ParticleComponentData>();
    private readonly List<StarExplosionParticleComponentData> _caught = [];
    private readonly List<Vector3> _free = [];

    /// <summary>Particles that the player hasn't caught are still there at the next visit.</summary>
    public IEnumerable<SpaceStep> StepsFor(SpaceBuild build)
    {
        if (build.Star is not { } star) return [];
        return star.PersistentParticlesToCollect.Count > 0
            ? [new(SpaceStepPlace.ExplosionParticles, SystemTypeEnum.StarExplosionParticleSpawnerSystem, Around(star, isNew: false))]
            : [];
    }

    public void Throw(StarData star) =>
        world.StartScenario(new Scenario((SystemTypeEnum.StarExplosionParticleSpawnerSystem, Around(star, isNew: true))));

    /// <summary>
    /// Returns the place of a free particle near the player, or null if none is left around the current star. A particle that has strayed from the others is
    /// farther than it seems, so that the player is led to the cloud first. Particles that already fly to the player don't count.
    /// </summary>
    /// <param name="resource">The wanted resource, or none if all count.</param>
    internal Vector3? FindNearest(ResourceTypeEnum resource = ResourceTypeEnum.None)
    {
        _free.Clear();
        var middle = Vector3.Zero;
        foreach (var (particle, place) in _thrown.Each<StarExplosionParticleComponentData, Transform>())
        {
            if (resource != ResourceTypeEnum.None && layers.ResourceTypeByParticleTypeLookup[particle.ParticleType] != resource) continue;
            _free.Add(place.Position.Flat());
            middle += _free[^1];
        }

        Vector3? nearest = null;
        var least = float.PositiveInfinity;
        var pilot = player.GetPlayerPosition() ?? default;
        foreach (var place in _free)
        {
            var way = Vector3.Distance(place, pilot) + Straying * Vector3.Distance(place, middle / _free.Count);
            if (way < least) (nearest, least) = (place, way);
        }

        return nearest;
    }

    void IParticleOwner.NoteCollected(Entity particle)
    {
        if (entities.TryGet<StarExplosionParticleComponentData>(particle, out var thrown)) _caught.Add(thrown);
    }

    void IParticleOwner.ReportCollected()
    {
        if (_caught.Count == 0) return;
        var caught = _caught.ToLookup(static thrown => thrown.StarUID, static thrown => thrown.ParticleType);
        _caught.Clear();
        foreach (var star in caught) signalBus.Fire(new StarCollectParticleSignal { StarUID = star.Key, Resources = [.. star] });
    }

    private StarExplosionParticleSpawnerSystemParameters Around(StarData star, bool isNew) =>
        new()
        {
            StarUID = star.StarUID,
            StarPosition = star.StarPosition,
            Particles = new Dictionary<ParticleTypeEnum, int>(star.PersistentParticlesToCollect),
            IsNew = isNew,
            Belt = star.CurrentStarState >= StarStateEnum.SupernovaRemnant ? edge.RadiusOf(star) : 0,
        };
}
