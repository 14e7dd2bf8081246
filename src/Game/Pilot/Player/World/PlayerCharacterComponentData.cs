namespace Quenvell.Game.ECS;

/// <summary>Marks the one entity that is the player.</summary>
public struct PlayerCharacterComponentData;
