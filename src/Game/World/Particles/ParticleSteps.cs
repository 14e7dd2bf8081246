namespace Quenvell.Game;

/// <summary>Adds particles to new tiles of a layer.</summary>
internal sealed class ParticleSteps : ILayerSteps
{
    private static readonly LayerStep[] Steps =
        [new(LayerStepPlace.FreeFlyingParticles, SystemTypeEnum.FreeFlyingParticleSpawnerSystem, new FreeFlyingParticleSpawnerSystemParameters())];

    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => Steps;
}
