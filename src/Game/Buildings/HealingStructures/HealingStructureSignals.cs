namespace Quenvell.Game;

/// <summary>The med pod has healed the player.</summary>
public sealed class PlayerHealedSignal;
