namespace Quenvell.Game.ECS;

/// <summary>A place that the player is asked to fly to, and how near he must come.</summary>
public readonly record struct ReachPointComponentData(float Radius);
