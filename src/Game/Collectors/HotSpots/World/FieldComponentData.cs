namespace Quenvell.Game.ECS;

/// <summary>A field in the current layer.</summary>
public readonly record struct FieldComponentData(HotSpotData HotSpot);
