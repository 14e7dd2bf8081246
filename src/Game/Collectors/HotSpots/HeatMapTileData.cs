namespace Quenvell.Game;

/// <summary>The heat of one tile, measured at as many places along x as along z.</summary>
public sealed record HeatMapTileData(Vector2Int TilePosition, int TileSubdivisions, float[] HeatAmplitudes);
