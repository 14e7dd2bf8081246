namespace Quenvell.Game;

/// <summary>Spreads the heat of a layer, and finds where it gathers to hot spots. The same tile always has the same.</summary>
public sealed class HeatMapGenerator(PerlinHeatMapGeneratorSO settings, int subdivisions, int worldCenterOffsetTiles, int tileWorldUnits)
{
    private const int TilesAround = 3;

    private readonly int _width = TilesAround * subdivisions;
    private readonly bool[] _hot = new bool[TilesAround * subdivisions * TilesAround * subdivisions];
    private readonly Stack<int> _open = [];

    public HeatMapTileData GenerateTile(Vector2Int tile)
    {
        var heat = new float[subdivisions * subdivisions];
        var origin = worldCenterOffsetTiles + settings.ExtraRandomSeed * worldCenterOffsetTiles / (float)tileWorldUnits;
        for (var row = 0; row < subdivisions; row++)
        {
            for (var column = 0; column < subdivisions; column++)
            {
                var place = new Vector2(tile.X + (float)column / subdivisions, tile.Y + (float)row / subdivisions) + new Vector2(origin);
                heat[column + row * subdivisions] = HeatAt(place);
            }
        }

        return new HeatMapTileData(tile, subdivisions, heat);
    }

    /// <param name="tiles">The tile between its eight neighbours, column by column.</param>
    /// <param name="startingHotspotIndex">How many the layer has had before. Far out the types go on from there.</param>
    public IReadOnlyList<GeneratorHotSpotData> GenerateHotSpots(HeatMapTileData[] tiles, int startingHotspotIndex)
    {
        var corner = tiles[0].TilePosition;
        var found = FindRegions(Join(tiles)).Where(static spot => spot.Middle is { X: >= 1 and < 2, Y: >= 1 and < 2 }).ToArray();
        if (found.Length == 0) return [];
        var (first, axes) = (found[0].Middle, settings.HotSpotRandomAxialSeed);
        var random = new Random((int)MathF.Ceiling(first.X % axes.X + first.Y % axes.Y));
        return
        [
            .. found
                .Select((spot, index) =>
                {
                    var place = (new Vector2(corner.X, corner.Y) + spot.Middle) * tileWorldUnits;
                    return new GeneratorHotSpotData(place, spot.Radius, TypeAt(place, startingHotspotIndex + index, random));
                })
                .Where(spot => spot.WorldPosition.Length() >= settings.InitialSingularityHotSpotCollisionRadius),
        ];
    }

    private float HeatAt(Vector2 place)
    {
        var sum = 0f;
        foreach (var octave in settings.GeneratorOctaveList)
        {
            var noise = MathF.Pow(Noise.At(place.X * octave.Frequency, place.Y * octave.Frequency), octave.Contrast);
            sum += float.Lerp(octave.MinAmplitude, octave.MaxAmplitude, noise);
        }

        return Math.Clamp(sum, settings.MinHeatMapValue, settings.MaxHeatMapValue);
    }

    private HotSpotFieldTypeEnum TypeAt(Vector2 place, int index, Random random)
    {
        var isMagnetic = place.Length() > settings.AlternateSpawnedHotspotsTypesOutsideRadius
            ? index % 2 == 1
            : random.NextDouble() < settings.ChanceForGravityFieldToBecomeMagnetic;
        return isMagnetic ? HotSpotFieldTypeEnum.Magnetic : HotSpotFieldTypeEnum.Gravity;
    }

    /// <summary>Which places of the nine tiles are hot, column by column.</summary>
    private bool[] Join(HeatMapTileData[] tiles)
    {
        // Without the last row and column: what reaches them belongs to another tile.
        for (var x = 0; x < _width - 1; x++)
        {
            for (var y = 0; y < _width - 1; y++)
            {
                var tile = tiles[x / subdivisions * TilesAround + y / subdivisions];
                var heat = tile.HeatAmplitudes[x % subdivisions + y % subdivisions * subdivisions];
                _hot[x * _width + y] = heat > 0 && heat >= settings.HotspotDetectionThreshold;
            }
        }

        return _hot;
    }

    /// <summary>Every stretch of hot places that touch each other. A single one is none.</summary>
    private IEnumerable<(Vector2 Middle, float Radius)> FindRegions(bool[] hot)
    {
        for (var start = 0; start < hot.Length; start++)
        {
            if (!hot[start]) continue;
            var (count, sum, least, most) = (0, Vector2.Zero, new Vector2(_width), Vector2.Zero);
            Visit(start);
            while (_open.TryPop(out var at))
            {
                var place = new Vector2(at / _width, at % _width);
                (count, sum, least, most) = (count + 1, sum + place, Vector2.Min(least, place), Vector2.Max(most, place));
                Visit(at - _width);
                Visit(at - 1);
                Visit(at + _width);
                Visit(at + 1);
            }

            var size = most - least;
            if (count > 1) yield return (sum / count / subdivisions, MathF.Max(settings.MinHotSpotRadius, (size.X + size.Y) / 2));
        }

        // Below 0 there is nothing, and the last place of each column is cold, so that no stretch runs on in the next one.
        void Visit(int at)
        {
            if (at < 0 || !hot[at]) return;
            hot[at] = false;
            _open.Push(at);
        }
    }
}
