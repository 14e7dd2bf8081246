namespace Quenvell.Game.ECS;

/// <summary>A place that the player is asked to fly to, and the distance at which they have reached it.</summary>
public readonly record struct ReachPointComponentData(float Radius);
