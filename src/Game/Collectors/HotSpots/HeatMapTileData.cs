namespace Quenvell.Game;

/// <summary>The heat of one tile, measured at the same number of points along X and Z.</summary>
public sealed record HeatMapTileData(Vector2Int TilePosition, int TileSubdivisions, float[] HeatAmplitudes);
