namespace Quenvell.Game;

/// <summary>The med pod has healed the player.</summary>
/// <param name="Health">Health points that the player has regained.</param>
/// <param name="IsGift">Whether the player was given the resources for it.</param>
public readonly record struct PlayerHealedSignal(int Health, int Cost, ResourceTypeEnum Resource, bool IsGift = false);
