namespace Quenvell.Game;

/// <summary>A simple map for developers, with one hot spot in the middle of each tile. The large ones are gluon fields.</summary>
internal static class DebugHeatmapGenerator
{
    private const float MinRadius = 4;
    private const float MaxRadius = 10;
    private const float MaxGravityRadius = 7.5f;

    public static GeneratorHotSpotData GenerateHotSpot(Vector2Int tile, int tileWorldUnits)
    {
        var middle = new Vector2(tile.X + 0.5f, tile.Y + 0.5f) * tileWorldUnits;
        var radius = float.Lerp(MinRadius, MaxRadius, SeededRandom.PartOf((int)(middle.X + 10 * middle.Y)));
        return new GeneratorHotSpotData(middle, radius, radius > MaxGravityRadius ? HotSpotFieldTypeEnum.Magnetic : HotSpotFieldTypeEnum.Gravity);
    }
}
