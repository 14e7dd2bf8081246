namespace Quenvell.Game;

/// <summary>The player gets a blueprint.</summary>
public readonly record struct BlueprintUnlockSignal(BlueprintTypeEnum BlueprintTypeEnum);
