namespace Quenvell.Game;

/// <summary>The player appears in every layer.</summary>
internal sealed class PlayerSteps : ILayerSteps
{
    public IEnumerable<LayerStep> StepsFor(LayerBuild build) =>
        [new(LayerStepPlace.PlayerCharacter, SystemTypeEnum.PlayerCharacterSpawnerSystem, new PlayerCharacterSpawnerSystemParameters())];
}
