namespace Quenvell.Tests;

public sealed class RankingTest
{
    [Theory]
    [InlineData(3, 0.5f, (3u << 20) + 500_000)]
    [InlineData(4095, 1, (4095u << 20) + 1_000_000)]
    [InlineData(0, 0, 0u)]
    public void A_level_and_its_points_fit_into_one_number(int level, float points, uint packed)
    {
        Assert.Equal(packed, RankingPointsPacker.Pack(level, points));
        Assert.Equal((level, points), RankingPointsPacker.Unpack(packed));
    }

    [Theory]
    [InlineData(4096, 0)]
    [InlineData(-1, 0)]
    [InlineData(0, 2)]
    [InlineData(0, -0.5f)]
    [InlineData(0, float.NaN)]
    public void What_does_not_fit_is_refused(int level, float points) => Assert.Throws<ArgumentException>(() => RankingPointsPacker.Pack(level, points));

    [Fact]
    public void Who_has_risen_sees_himself_rise()
    {
        using var shown = new ShownInterface();
        var own = 5f;
        shown.Game.Get<LeaderboardMediator>().LeaderboardRequested = (_, _) =>
            [new("b", 9, 2, "Bea"), new(MemoryGameRanking.Player, own, 4, "You"), new("a", 9, 1, "Ada"), new("c", 7.125f, 3, "Cy")];
        shown.Open(WindowTypeEnum.MemoryGameRankingWindow);
        string[] Names() => [.. shown.Find<Widget>(WindowTypeEnum.MemoryGameRankingWindow, "Rows").Children.Select(static row => row.Find<Label>("NameText").Text)];
        Assert.Equal(["Ada", "Bea", "Cy", "You"], Names());
        Assert.Equal("7.12", shown.Find<Widget>(WindowTypeEnum.MemoryGameRankingWindow, "Rows").Children[2].Find<Label>("PointsText").Text);

        shown.Game.Fire(new CloseAllWindowsSignal());
        own = 8;
        shown.Open(WindowTypeEnum.MemoryGameRankingWindow);
        Assert.Equal(["Ada", "Bea", "You", "Cy"], Names());
        Assert.True(shown.Find<Widget>(WindowTypeEnum.MemoryGameRankingWindow, "Rows").Children[2].Position.Y > 0);
        shown.Game.Play(1.2);
        Assert.All(shown.Find<Widget>(WindowTypeEnum.MemoryGameRankingWindow, "Rows").Children, static row => Assert.Equal(0, row.Position.Y));
    }
}
