namespace Quenvell.Game;

/// <summary>Adds the pilot to each layer unless the pilot is dead.</summary>
internal sealed class PlayerSteps(PlayerManager player) : ILayerSteps
{
    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => build.OnlyTiles || !player.IsPlayerAlive
        ? []
        : [new(LayerStepPlace.PlayerCharacter, SystemTypeEnum.PlayerCharacterSpawnerSystem, new PlayerCharacterSpawnerSystemParameters())];
}
