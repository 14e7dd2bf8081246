namespace Quenvell.Tests;

public sealed class EndingTest
{
    [Fact]
    public void Only_the_last_quest_ends_the_story_and_then_the_game_goes_on()
    {
        using var shown = new ShownInterface();
        shown.Open(WindowTypeEnum.UpgradesWindow);
        shown.Signal(new QuestFinishSignal { QuestType = QuestTypeEnum.quest_the_first_planet });
        Assert.Equal((true, false), (shown.IsOpen(WindowTypeEnum.UpgradesWindow), shown.IsOpen(WindowTypeEnum.GameStatementWindow)));
        shown.Signal(new QuestFinishSignal { QuestType = QuestTypeEnum.quest_primordial_civilization });
        Assert.Equal((false, true), (shown.IsOpen(WindowTypeEnum.UpgradesWindow), shown.IsOpen(WindowTypeEnum.GameStatementWindow)));
        Assert.Empty(CanvasCheck.Find(shown.Game.FindWindow(WindowTypeEnum.GameStatementWindow).Widget));
        shown.Press(shown.Find<Button>(WindowTypeEnum.GameStatementWindow, "Button"));
        Assert.False(shown.Game.Get<WindowsModel>().HidesWorld);
    }
}
