namespace Quenvell.Game.ECS;

/// <summary>The scene object that shows the player.</summary>
public sealed record PlayerCharacterAnimatorComponentData(PlayerCharacterMonoController Controller);
