/*
 * Checks that reports add up to a figure that survives a restart and that a negative report cannot
 * lower: 1 + 1 - 1 stays 2.
 */
namespace Quenvell.Tests;

public sealed class StatsTest
{
    [Fact]
    public void A_figure_grows_with_each_report_and_is_kept()
    {
        using var game = new PlayedGame();
        game.Fire(new UpdateStatManagerSignal { StatTypeEnum = StatTypeEnum.Epoch, Value = 1 });
        game.Fire(new UpdateStatManagerSignal { StatTypeEnum = StatTypeEnum.Epoch, Value = 1 });
        game.Restart();
        game.Fire(new UpdateStatManagerSignal { StatTypeEnum = StatTypeEnum.Epoch, Value = -1 });
        Assert.Equal(2, game.Get<StatsManager>().GetValue(StatTypeEnum.Epoch));
    }
}
