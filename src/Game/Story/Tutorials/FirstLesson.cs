namespace Quenvell.Game;

/// <summary>Everybody learns to fly.</summary>
internal sealed class FirstLesson : ITutorialReason
{
    public IEnumerable<TutorialTypeEnum> FindDue() => [TutorialTypeEnum.WelcomeTutorial];
}
