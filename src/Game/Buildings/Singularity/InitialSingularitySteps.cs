namespace Quenvell.Game;

/// <summary>Every quantum layer has the singularity in its middle.</summary>
internal sealed class InitialSingularitySteps : ILayerSteps
{
    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => build.OnlyTiles
        ? []
        : [new(LayerStepPlace.InitialSingularity, SystemTypeEnum.InitialSingularitySystem, new InitialSingularitySpawnerSystemParameters())];
}
