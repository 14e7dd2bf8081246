namespace Quenvell.Game;

/// <summary>Every player learns to fly.</summary>
internal sealed class FirstLesson : ITutorialReason
{
    public void FindDue(List<TutorialTypeEnum> due) => due.Add(TutorialTypeEnum.WelcomeTutorial);
}
