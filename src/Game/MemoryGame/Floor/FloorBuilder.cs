namespace Quenvell.MemoryGame;

/// <summary>Lays the floor for the next sequence: its cells, the ways between them, and enough wrong cells around both to hide which is which.</summary>
public sealed class FloorBuilder(
    MemoryGameSo settings, MemoryGameStateModel model, MemoryGameCamera camera, SequenceGenerator generator, ILogger<FloorBuilder> logger)
{
    /// <summary>Lays only the cell under the pilot, which is there before the rest of the floor.</summary>
    public void LayStandingCell() => model.AddCell(default, CellTypeEnum.StartingPoint);

    public void LayFloor()
    {
        var cells = ClickableCellLocator.GetClickableCells(camera.View, model.ToWorldPosition, settings.EndingTileCellSpawnOffset, out var lastDiagonal);
        var limit = lastDiagonal + new Vector2Int(settings.DiagonalMaxTileOffset, settings.DiagonalMaxTileOffset);
        var sequence = generator.Generate(cells, limit, model.GetCellsToGenerate(settings.MaxCells, settings.IncreaseCellEveryLevel));
        for (var i = 0; i < sequence.Length; i++) model.AddCell(sequence[i], CellTypeEnum.Correct, i);
        foreach (var place in sequence) Surround(place);
        foreach (var place in FindWay(cells, sequence))
        {
            model.AddCell(place, CellTypeEnum.Incorrect);
            Surround(place);
        }
    }

    private void Surround(Vector2Int place)
    {
        foreach (var way in Direction.Directions) model.AddCell(place + way, CellTypeEnum.Incorrect);
    }

    private IEnumerable<Vector2Int> FindWay(HashSet<Vector2Int> cells, Vector2Int[] sequence)
    {
        for (var i = 1; i < sequence.Length; i++)
        {
            if (AStar.Find(cells, sequence[i - 1], sequence[i]) is not { } path)
                logger.LogError("There is no way from {From} to {To}.", sequence[i - 1], sequence[i]);
            else foreach (var place in path) yield return place;
        }
    }
}
