namespace Quenvell.Game.ECS;

/// <summary>A field in the world.</summary>
/// <param name="HotSpot">The live record.</param>
public readonly record struct FieldComponentData(HotSpotData HotSpot);
