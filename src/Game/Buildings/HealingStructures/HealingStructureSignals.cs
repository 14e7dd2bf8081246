namespace Quenvell.Game;

/// <summary>The med pod has healed the player.</summary>
public readonly record struct PlayerHealedSignal(int Health);
