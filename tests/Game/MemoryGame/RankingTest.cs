/*
 * Checks how a level and its points are packed into one number, and how the ranking window of the
 * memory game orders and moves its rows. The window tests send points by signal to a fresh
 * ShownInterface, open the window and read the labels of its rows. The points are sent first, so
 * the window already has rows when it opens.
 */
namespace Quenvell.Tests;

public sealed class RankingTest
{
    /// <summary>
    /// The points fill the lower 20 bits as millionths and the level the bits above: level 3 with
    /// 0.5 gives 3145728 + 500000 = 3645728. A full point is 1000000, below 1048576, so it can't
    /// spill into the level.
    /// </summary>
    [Theory]
    [InlineData(3, 0.5f, (3u << 20) + 500_000)]
    [InlineData(4095, 1, (4095u << 20) + 1_000_000)]
    [InlineData(0, 0, 0u)]
    public void A_level_and_its_points_fit_into_one_number(int level, float points, uint packed)
    {
        Assert.Equal(packed, RankingPointsPacker.Pack(level, points));
        Assert.Equal((level, points), RankingPointsPacker.Unpack(packed));
    }

    /// <summary>
    /// Twelve bits remain for the level, so 4096 is the first that is too large. Assert.Throws
    /// wants exactly ArgumentException; a derived type would fail.
    /// </summary>
    [Theory]
    [InlineData(4096, 0)]
    [InlineData(-1, 0)]
    [InlineData(0, 2)]
    [InlineData(0, -0.5f)]
    [InlineData(0, float.NaN)]
    public void What_does_not_fit_is_refused(int level, float points) => Assert.Throws<ArgumentException>(() => RankingPointsPacker.Pack(level, points));

    [Fact]
    public void A_change_of_rank_is_shown_as_a_movement()
    {
        using var shown = new ShownInterface();
        foreach (var points in (int[])[9, 8, 5])
            shown.Signal(new AddPointsToLeaderboardSignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard, Points = points });
        shown.Open(WindowTypeEnum.MemoryGameRankingWindow);
        var rows = shown.Find<Widget>(WindowTypeEnum.MemoryGameRankingWindow, "Rows");
        shown.Game.Do(() => rows.GetInParents<MemoryGameRankingWindowController>()!.AnimateMove(2, 0));
        shown.Game.Tick();
        // After one tick the rows already have their new order, but are still drawn towards their
        // old places: 5 came from below, 9 and 8 from above. The offsets must have run out 1.2
        // seconds later.
        Assert.Equal(["5", "9", "8"], rows.Children.Select(static row => row.Find<Label>("PointsText").Text));
        Assert.True(rows.Children[0].Position.Y > 0);
        Assert.True(rows.Children[1].Position.Y < 0 && rows.Children[2].Position.Y < 0);
        shown.Game.Play(1.2);
        Assert.All(rows.Children, static row => Assert.Equal(0, row.Position.Y));
    }

    [Fact]
    public void The_newest_run_stands_among_its_neighbours_or_among_all()
    {
        using var shown = new ShownInterface();
        foreach (var points in (int[])[9, 8, 7, 6, 5, 7])
        {
            shown.Game.Play(1);
            shown.Signal(new AddPointsToLeaderboardSignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard, Points = points });
        }

        shown.Open(WindowTypeEnum.MemoryGameRankingWindow);
        // The last run is one of the two sevens. The window first shows five of the six runs,
        // without the 5, until the button asks for all.
        Assert.Equal(["1: 9", "2: 8", "3: 7", "4: 7", "5: 6"], Rows());
        shown.Press(shown.Find<Button>(WindowTypeEnum.MemoryGameRankingWindow, "BestPlayersRankingButton"));
        Assert.Equal(["1: 9", "2: 8", "3: 7", "4: 7", "5: 6", "6: 5"], Rows());

        IEnumerable<string> Rows() => shown.Find<Widget>(WindowTypeEnum.MemoryGameRankingWindow, "Rows").Children
            .Select(static row => $"{row.Find<Label>("PositionText").Text}: {row.Find<Label>("PointsText").Text}");
    }
}
