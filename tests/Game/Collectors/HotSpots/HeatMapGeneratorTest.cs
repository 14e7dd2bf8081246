/*
 * Feeds hand-made heat maps of three by three tiles to the generator and checks which hot spots it
 * assigns to the middle tile, with what radius and type. The helpers at the end build the
 * generator and the nine tiles, so that a test only names rectangles of hot points.
 */
namespace Quenvell.Tests;

public sealed class HeatMapGeneratorTest
{
    /// <summary>
    /// With 80 units to a tile, one of the 8 points along its side covers 10 units.
    /// </summary>
    private const int Subdivisions = 8;
    private const int TileUnits = 80;

    /// <summary>Coordinates of hot points in the nine tiles. The middle tile has those from 8 to 15.</summary>
    [Theory]
    [InlineData("a single place", 0, 12, 12, 12, 12)]
    [InlineData("two that touch", 1, 12, 12, 13, 12)]
    [InlineData("more than the least radius", 1, 9, 9, 15, 13)]
    [InlineData("gathered in the next tile", 0, 14, 12, 23, 12)]
    [InlineData("reaching out, but gathered here", 1, 10, 12, 17, 12)]
    [InlineData("everything", 1, 0, 0, 23, 23)]
    public void Heat_that_gathers_in_a_tile_is_a_hot_spot_of_that_tile(string what, int spots, int left, int low, int right, int high)
    {
        var found = Generator().GenerateHotSpots(Heat(new Vector2Int(5, 5), (left, low, right, high)), 0);
        Assert.True(spots == found.Count, what);
        // The radius is half the sum of width and height, but at least 2. From (9, 9) to (15, 13)
        // that is (6 + 4) / 2 = 5. Coordinates count only up to 22, so the heat that covers
        // everything gives 22.
        foreach (var spot in found) Assert.Equal(Math.Max(2, (Math.Min(right, 22) - left + Math.Min(high, 22) - low) / 2f), spot.Radius);
    }

    [Fact]
    public void Fields_keep_away_from_the_singularity_and_take_turns_far_out()
    {
        // The hot spot is at (45, 40), seen from the middle.
        Assert.Empty(Generator(around: 61).GenerateHotSpots(Heat(default, (12, 12, 13, 12)), 0));
        // The distance is the root of 45² + 40², about 60.2, so a radius of 61 swallows the hot
        // spot and 60 does not.
        Assert.Single(Generator(around: 60).GenerateHotSpots(Heat(default, (12, 12, 13, 12)), 0));

        var far = Heat(new Vector2Int(9, 0), (9, 9, 10, 9), (13, 13, 14, 13));
        // The second argument shifts the turns: with 2 the gravity field comes first, with 3 the
        // magnetic one.
        Assert.Equal([HotSpotFieldTypeEnum.Gravity, HotSpotFieldTypeEnum.Magnetic], Generator().GenerateHotSpots(far, 2).Select(spot => spot.FieldType));
        Assert.Equal([HotSpotFieldTypeEnum.Magnetic, HotSpotFieldTypeEnum.Gravity], Generator().GenerateHotSpots(far, 3).Select(spot => spot.FieldType));
    }

    private static HeatMapGenerator Generator(float around = 0) => new(
        new PerlinHeatMapGeneratorSO { MinHotSpotRadius = 2, InitialSingularityHotSpotCollisionRadius = around }, Subdivisions, 80, TileUnits);

    private static HeatMapTileData[] Heat(Vector2Int middle, params (int Left, int Low, int Right, int High)[] hot)
    {
        var tiles = new HeatMapTileData[9];
        // The tiles go column by column, so number 4 is the middle and number 5 lies above it in
        // Y.
        for (var i = 0; i < tiles.Length; i++)
        {
            var column = i / 3;
            var row = i % 3;
            var heat = new float[Subdivisions * Subdivisions];
            for (var at = 0; at < heat.Length; at++)
            {
                // Points within a tile go row by row instead. In the middle tile, point 12 is at
                // (8 + 4, 8 + 1) = (12, 9).
                var x = column * Subdivisions + at % Subdivisions;
                var y = row * Subdivisions + at / Subdivisions;
                // Both edges of a rectangle belong to it, so equal limits still give one hot
                // point.
                heat[at] = hot.Any(place => x >= place.Left && x <= place.Right && y >= place.Low && y <= place.High) ? 1 : 0.2f;
            }

            tiles[i] = new HeatMapTileData(middle + new Vector2Int(column - 1, row - 1), Subdivisions, heat);
        }

        return tiles;
    }
}
