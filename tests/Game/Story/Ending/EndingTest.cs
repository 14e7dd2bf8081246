namespace Quenvell.Tests;

public sealed class EndingTest
{
    [Theory]
    [InlineData(QuestTypeEnum.quest_the_first_planet, false)]
    [InlineData(QuestTypeEnum.quest_primordial_civilization, true)]
    public void The_last_words_come_with_the_last_quest(QuestTypeEnum quest, bool isLast)
    {
        using var shown = new ShownInterface();
        shown.Open(WindowTypeEnum.UpgradesWindow);
        shown.Signal(new QuestFinishSignal { QuestType = quest });
        Assert.Equal((!isLast, isLast), (shown.IsOpen(WindowTypeEnum.UpgradesWindow), shown.IsOpen(WindowTypeEnum.GameStatementWindow)));
        var playOn = shown.Find<Button>(WindowTypeEnum.GameStatementWindow, "Button");
        if (isLast) Assert.False(playOn.Active, "The last words can be pressed away before they are said.");
        shown.Game.Play(15);
        shown.Press(playOn);
        shown.Game.Tick(20);
        Assert.False(shown.IsOpen(WindowTypeEnum.GameStatementWindow));
    }
}
