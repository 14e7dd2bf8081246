namespace Quenvell.Game;

/// <summary>The med pod has healed the player.</summary>
/// <param name="Health">By so much.</param>
/// <param name="Cost">For so much.</param>
/// <param name="Resource">Of this.</param>
public readonly record struct PlayerHealedSignal(int Health, int Cost, ResourceTypeEnum Resource);
