namespace Quenvell.Tests;

public sealed class IgnoredNewsTest
{
    [Fact]
    public void News_is_old_in_the_third_report_and_new_again_after_a_report_without_it()
    {
        using var game = new PlayedGame();
        var ignored = game.Get<IgnoredNews>();
        var wound = new Promise(PromiseKindEnum.Wound, "848 of 1200 health", "");
        Assert.Equal([false, false, true, true], Enumerable.Range(0, 4).Select(_ => IsOldIn([wound])));
        IsOldIn([]);
        Assert.False(IsOldIn([wound]));

        bool IsOldIn(Promise[] report)
        {
            ignored.Count(report);
            return ignored.IsOld(wound);
        }
    }
}
