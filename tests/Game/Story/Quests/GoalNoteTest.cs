/*
 * Opens a window, completes a mission and checks that GoalText in the UI scene shows for the
 * upgrades window but not for the quest window.
 */
namespace Quenvell.Tests;

public sealed class GoalNoteTest
{
    [Theory]
    [InlineData(WindowTypeEnum.UpgradesWindow, true)]
    [InlineData(WindowTypeEnum.QuestWindow, false)]
    public void A_goal_that_is_reached_in_a_window_is_announced_there(WindowTypeEnum window, bool isTold)
    {
        using var shown = new ShownInterface();
        var game = shown.Game;
        var text = game.Scene(SceneTypeEnum.UI).Find("GoalText")!;
        game.Fire(WindowSignal.Open(window));
        game.Play(1);
        game.Fire(new MissionCompleteSignal { MissionIdType = MissionIDTypeEnum.Quest001Mission02 });
        game.Tick();
        Assert.Equal(isTold, text.ActiveInTree);

        // Closing the windows must leave the note hidden in both cases.
        game.Fire(new CloseAllWindowsSignal());
        game.Play(1);
        Assert.False(text.ActiveInTree);
    }
}
