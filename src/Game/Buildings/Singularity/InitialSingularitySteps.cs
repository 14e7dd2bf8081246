namespace Quenvell.Game;

/// <summary>Adds the initial singularity when a layer is built.</summary>
internal sealed class InitialSingularitySteps : ILayerSteps
{
    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => build.OnlyTiles
        ? []
        : [new(LayerStepPlace.InitialSingularity, SystemTypeEnum.InitialSingularitySystem, new InitialSingularitySpawnerSystemParameters())];
}
