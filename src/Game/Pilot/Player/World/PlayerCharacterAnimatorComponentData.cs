namespace Quenvell.Game.ECS;

/// <summary>Connects the pilot's entity with the visible object.</summary>
public sealed record PlayerCharacterAnimatorComponentData(PlayerCharacterMonoController Controller);
