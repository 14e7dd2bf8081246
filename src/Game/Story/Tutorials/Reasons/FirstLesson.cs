namespace Quenvell.Game;

/// <summary>Everybody learns to fly.</summary>
internal sealed class FirstLesson : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due) => due.Add(TutorialTypeEnum.WelcomeTutorial);
}
