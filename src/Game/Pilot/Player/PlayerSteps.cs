namespace Quenvell.Game;

/// <summary>The player appears in every layer, unless he is dead.</summary>
internal sealed class PlayerSteps(PlayerManager player) : ILayerSteps
{
    public IEnumerable<LayerStep> StepsFor(LayerBuild build) => build.OnlyTiles || !player.IsPlayerAlive
        ? []
        : [new(LayerStepPlace.PlayerCharacter, SystemTypeEnum.PlayerCharacterSpawnerSystem, new PlayerCharacterSpawnerSystemParameters())];
}
