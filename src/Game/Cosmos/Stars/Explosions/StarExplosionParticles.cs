/*
 * Spawns the particles of exploded stars and reports those that were caught. StepsFor brings back
 * what is left when a system is built, and Throw starts the same spawner at once for a fresh
 * explosion; only IsNew differs. Catches first gather in _caught through NoteCollected, until
 * ReportCollected turns them into signals.
 */
namespace Quenvell.Game;

/// <summary>Keeps the particles that exploded stars have thrown out. The player catches them one by one.</summary>
public sealed class StarExplosionParticles(ECSManagerSystem world, World entities, SignalBus signalBus) : ISpaceSteps, IParticleOwner
{
    private readonly List<StarExplosionParticleComponentData> _caught = [];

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

    void IParticleOwner.NoteCollected(Entity particle)
    {
        if (entities.TryGet<StarExplosionParticleComponentData>(particle, out var thrown)) _caught.Add(thrown);
    }

    void IParticleOwner.ReportCollected()
    {
        if (_caught.Count == 0) return;
        // Groups the catches so that one signal goes out per star: five particles from two stars
        // give two signals. The lookup holds its own entries, so the list can be cleared before
        // firing, and a catch noted by a handler stays for the next report.
        var caught = _caught.ToLookup(static thrown => thrown.StarUID, static thrown => thrown.ParticleType);
        _caught.Clear();
        foreach (var star in caught) signalBus.Fire(new StarCollectParticleSignal { StarUID = star.Key, Resources = [.. star] });
    }

    /// <summary>
    /// Copies the particle counts, so that later changes to the star's own dictionary don't reach
    /// the spawner's parameters.
    /// </summary>
    private static StarExplosionParticleSpawnerSystemParameters Around(StarData star, bool isNew) =>
        new()
        {
            StarUID = star.StarUID,
            StarPosition = star.StarPosition,
            Particles = new Dictionary<ParticleTypeEnum, int>(star.PersistentParticlesToCollect),
            IsNew = isNew,
        };
}
