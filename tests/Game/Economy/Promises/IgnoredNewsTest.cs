/*
 * Feeds reports into the counter of ignored news and checks from which report on a promise is old.
 */
namespace Quenvell.Tests;

public sealed class IgnoredNewsTest
{
    [Fact]
    public void News_is_old_in_the_third_report_and_new_again_after_a_report_without_it()
    {
        using var game = new PlayedGame();
        var ignored = game.Get<IgnoredNews>();
        var wound = new Promise(PromiseKindEnum.Wound, "848 of 1200 health", "");
        // Each report is counted before the question is asked, so counts 1 and 2 give false, and
        // counts 3 and 4 give true.
        Assert.Equal([false, false, true, true], Enumerable.Range(0, 4).Select(_ => IsOldIn([wound])));
        IsOldIn([]);
        Assert.False(IsOldIn([wound]));

        bool IsOldIn(Promise[] report)
        {
            ignored.Count(report);
            return ignored.IsOld(wound);
        }
    }

    [Fact]
    public void Towns_with_other_wishes_and_towns_that_can_grow_are_always_news()
    {
        using var game = new PlayedGame();
        var ignored = game.Get<IgnoredNews>();
        var growth = new Promise(PromiseKindEnum.Town, "A metropolis on Sarquell c", "");
        // Five reports are more than the three that make a wound old. The wish has another text
        // each day, while the growth stays the same.
        for (var day = 0; day < 5; day++)
        {
            var wish = new Promise(PromiseKindEnum.Wish, "Ferrumcrafters", $"{day + 5} tachyons for 90 iron");
            ignored.Count([wish, growth]);
            Assert.Equal((false, false), (ignored.IsOld(wish), ignored.IsOld(growth)));
        }
    }
}
