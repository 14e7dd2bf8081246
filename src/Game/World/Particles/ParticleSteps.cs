namespace Quenvell.Game;

/// <summary>Strews particles over the new tiles of a layer.</summary>
internal sealed class ParticleSteps : ILayerSteps
{
    public IEnumerable<LayerStep> StepsFor(LayerBuild build) =>
        [new(LayerStepPlace.FreeFlyingParticles, SystemTypeEnum.FreeFlyingParticleSpawnerSystem, new FreeFlyingParticleSpawnerSystemParameters())];
}
