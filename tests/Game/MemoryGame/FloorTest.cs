/*
 * Checks which cells SequenceGenerator chooses and how many the model asks for at each level. The
 * visible cells come from a real Camera, placed by a CameraRig as the settings say, so the screen
 * size decides what the generator may use. Seeds make each random way repeatable.
 */
using Microsoft.Extensions.Logging.Abstractions;

namespace Quenvell.Tests;

public sealed class FloorTest
{
    [Theory]
    [InlineData(1600, 900, 12)]
    [InlineData(3440, 1440, 12)]
    [InlineData(800, 1200, 12)]
    [InlineData(320, 1400, 4)]
    public void Every_sequence_stays_on_the_visible_cells_and_visits_none_twice(int width, int height, int leastCells)
    {
        using var game = new PlayedGame();
        var settings = game.Get<MemoryGameSo>();
        var cells = Find(width, height, settings, out var end);
        var limit = end + new Vector2Int(settings.DiagonalMaxTileOffset, settings.DiagonalMaxTileOffset);
        for (var seed = 0u; seed < 200; seed++)
        {
            // Lengths run from 3 to 12: seed 0 asks for 3 cells, seed 9 for 12, and seed 10 for 3
            // again.
            var length = 3 + (int)seed % 10;
            var way = new SequenceGenerator(new SeededRandom(seed)).Generate(cells, limit, length);
            // A narrow screen may give a shorter way. For a length of 12, the screen of 320 by
            // 1400 may return 4 to 12 cells, while the others must return all 12.
            Assert.InRange(way.Length, Math.Min(length, leastCells), length);
            Assert.Equal(way.Length, way.Distinct().Count());
            Assert.DoesNotContain(new Vector2Int(), way.AsEnumerable());
            Assert.All(way, cell => Assert.Contains(cell, cells));
            // The way must end as far from the origin as it ever gets. Squared distances are
            // compared, so another cell at the same distance does no harm.
            Assert.Equal(way.Max(static cell => cell.X * cell.X + cell.Y * cell.Y), way[^1].X * way[^1].X + way[^1].Y * way[^1].Y);
            for (var i = 1; i < way.Length; i++) Assert.NotNull(AStar.Find(cells, way[i - 1], way[i]));
            if (way.Length > 10) continue; // If nearly all cells are used, two steps may have the same direction.
            for (var i = 2; i < way.Length; i++) Assert.NotEqual(Bearing(way[i - 2], way[i - 1]), Bearing(way[i - 1], way[i]), 0.001f);
        }
    }

    [Fact]
    public void A_camera_that_shows_too_little_gives_a_short_way()
    {
        Vector2Int[] three = [new(0, 1), new(1, 1), new(2, 1)];
        var generator = new SequenceGenerator(new SeededRandom(1));
        Assert.Equal(2, generator.Generate(three, new Vector2Int(1, 1), 12).Length);
        // Without any cells the way still has one entry, (1, 1), even though the limit is
        // negative.
        Assert.Equal([new Vector2Int(1, 1)], generator.Generate([], new Vector2Int(-4, -4), 5));
    }

    /// <summary>A level with one more cell is followed by two easier ones.</summary>
    [Fact]
    public void Sequences_grow_with_the_levels()
    {
        var model = new MemoryGameStateModel(new GameTime());
        model.Begin(new MemoryGameSo());
        int At(int level)
        {
            model.Level = level;
            return model.GetCellsToGenerate(12, 3);
        }

        Assert.Equal([3, 3, 3, 4, 3, 3, 5, 4, 4, 6, 5, 5, 7], Enumerable.Range(0, 13).Select(At));
        // From level 27 on, the wish stays at 11 or 12, as 12 is the most that is passed in.
        Assert.Equal([12, 11, 11, 12, 12, 12], Enumerable.Range(27, 6).Select(At));
    }

    private static HashSet<Vector2Int> Find(int width, int height, MemoryGameSo settings, out Vector2Int end)
    {
        var model = new MemoryGameStateModel(new GameTime()) { WorldStartingPoint = settings.WorldStartingPoint };
        var camera = new Camera();
        var stage = new Stage(NullLogger<Stage>.Instance) { Screen = new Vector2(width, height) };
        stage.Add(camera);
        new CameraRig(camera) { Distance = settings.CameraDistance, Target = model.ToWorldPosition(settings.CameraTileOffset) }.Jump();
        return ClickableCellLocator.GetClickableCells(camera.View, model.ToWorldPosition, settings.EndingTileCellSpawnOffset, out end);
    }

    /// <summary>
    /// The angle lies between 0 and a quarter turn because both differences lose their sign. A step
    /// by (1, 2) and one by (-1, -2) both give about 1.107, so going straight back counts as the
    /// same direction.
    /// </summary>
    private static float Bearing(Vector2Int from, Vector2Int to) => MathF.Atan2(Math.Abs(to.Y - from.Y), Math.Abs(to.X - from.X));
}
