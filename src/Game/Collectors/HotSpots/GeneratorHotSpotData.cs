namespace Quenvell.Game;

/// <summary>A place that is hot enough for a field.</summary>
/// <param name="WorldPosition">X and Z in the world.</param>
public readonly record struct GeneratorHotSpotData(Vector2 WorldPosition, float Radius, HotSpotFieldTypeEnum FieldType);
