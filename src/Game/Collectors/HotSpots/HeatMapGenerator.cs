namespace Quenvell.Game;

/// <summary>Generates the heat of a layer, and the hot spots where it is high. The heat of a tile is always the same.</summary>
public sealed class HeatMapGenerator(PerlinHeatMapGeneratorSO settings, int subdivisions, int worldCenterOffsetTiles, int tileWorldUnits)
{
    private const int TilesAround = 3;

    private readonly int _width = TilesAround * subdivisions;
    private readonly bool[] _hot = new bool[TilesAround * subdivisions * TilesAround * subdivisions];
    private readonly Stack<int> _open = [];

    public HeatMapTileData GenerateTile(Vector2Int tile)
    {
        var heat = new float[subdivisions * subdivisions];
        foreach (var octave in settings.GeneratorOctaveList) Add(octave, tile, heat);
        foreach (ref var place in heat.AsSpan()) place = Math.Clamp(place, settings.MinHeatMapValue, settings.MaxHeatMapValue);
        return new HeatMapTileData(tile, subdivisions, heat);
    }

    /// <param name="tiles">The tile and its eight neighbours, column by column.</param>
    /// <param name="startingHotspotIndex">Far from the middle, types alternate. The first is magnetic if this index is odd.</param>
    public IReadOnlyList<GeneratorHotSpotData> GenerateHotSpots(HeatMapTileData[] tiles, int startingHotspotIndex)
    {
        var corner = tiles[0].TilePosition;
        var found = FindRegions(Join(tiles)).Where(static spot => spot.Middle is { X: >= 1 and < 2, Y: >= 1 and < 2 }).ToArray();
        if (found.Length == 0) return [];
        var first = found[0].Middle;
        var axes = settings.HotSpotRandomAxialSeed;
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

    private void Add(HeatMapGeneratorOctaveData octave, Vector2Int tile, float[] heat)
    {
        var origin = new Vector2(worldCenterOffsetTiles + settings.ExtraRandomSeed * worldCenterOffsetTiles / (float)tileWorldUnits);
        var noise = new NoiseWalk();
        for (var at = 0; at < heat.Length; at++)
        {
            var (row, column) = Math.DivRem(at, subdivisions);
            var place = new Vector2(tile.X + (float)column / subdivisions, tile.Y + (float)row / subdivisions) + origin;
            var height = MathF.Pow(noise.At(place.X * octave.Frequency, place.Y * octave.Frequency), octave.Contrast);
            heat[at] += float.Lerp(octave.MinAmplitude, octave.MaxAmplitude, height);
        }
    }

    private HotSpotFieldTypeEnum TypeAt(Vector2 place, int index, Random random)
    {
        var isMagnetic = place.Length() > settings.AlternateSpawnedHotspotsTypesOutsideRadius
            ? int.IsOddInteger(index)
            : random.NextDouble() < settings.ChanceForGravityFieldToBecomeMagnetic;
        return isMagnetic ? HotSpotFieldTypeEnum.Magnetic : HotSpotFieldTypeEnum.Gravity;
    }

    /// <summary>Marks the hot points of the nine tiles, column by column.</summary>
    private bool[] Join(HeatMapTileData[] tiles)
    {
        for (var i = 0; i < tiles.Length; i++)
        {
            var left = i / TilesAround * subdivisions;
            var low = i % TilesAround * subdivisions;
            for (var column = 0; column < subdivisions; column++)
            {
                var hot = _hot.AsSpan((left + column) * _width + low, subdivisions);
                for (var row = 0; row < hot.Length; row++)
                    hot[row] = tiles[i].HeatAmplitudes[column + row * subdivisions] is > 0 and var heat && heat >= settings.HotspotDetectionThreshold;
            }
        }

        // A region that reaches the last row or column belongs to another tile.
        _hot.AsSpan(^_width..).Clear();
        for (var column = 1; column <= _width; column++) _hot[column * _width - 1] = false;
        return _hot;
    }

    /// <summary>Returns each region of connected hot points. Single points are ignored.</summary>
    private IEnumerable<(Vector2 Middle, float Radius)> FindRegions(bool[] hot)
    {
        for (var start = Array.IndexOf(hot, true); start >= 0; start = Array.IndexOf(hot, true, start))
        {
            var count = 0;
            var sum = Vector2.Zero;
            var least = new Vector2(_width);
            var most = Vector2.Zero;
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

        // A negative index lies outside. The last point of each column is cold, so that no region continues in the next column.
        void Visit(int at)
        {
            if (at < 0 || !hot[at]) return;
            hot[at] = false;
            _open.Push(at);
        }
    }
}
