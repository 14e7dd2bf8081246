namespace Quenvell.Game;

/// <summary>The second part of a lesson, if the game was closed in it. One that needs a press is begun where the button is.</summary>
internal sealed class FollowingTutorials(TutorialsSO settings, TutorialManager tutorials) : ITutorialReason
{
    public IEnumerable<TutorialTypeEnum> FindDue() => settings.Tutorials
        .Where(lesson => lesson.Value.NextTutorialType != TutorialTypeEnum.None && tutorials.IsTutorialDone(lesson.Key))
        .Select(static lesson => lesson.Value.NextTutorialType)
        .Where(next => settings.Tutorials[next].TutorialSteps.TrueForAll(static step => step.UIElements.Count == 0 || step.HighlightTime > 0));
}
