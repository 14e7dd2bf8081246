namespace Quenvell.Game;

/// <summary>Gives the player a blueprint.</summary>
public readonly record struct BlueprintUnlockSignal(BlueprintTypeEnum BlueprintTypeEnum);
