namespace Quenvell.Game;

/// <summary>
/// The second part of a lesson is due if the game was closed after the first. Parts that need a press aren't, since they begin at their button.
/// </summary>
internal sealed class FollowingLessons(TutorialsSO settings, TutorialManager tutorials) : ITutorialReason
{
    private readonly (TutorialTypeEnum First, TutorialTypeEnum Next)[] _parts =
    [
        .. settings.Tutorials.Select(static lesson => (lesson.Key, lesson.Value.NextTutorialType))
            .Where(parts => settings.Tutorials.GetValueOrDefault(parts.NextTutorialType)
                ?.TutorialSteps.TrueForAll(static step => step.UIElements.Count == 0 || step.HighlightTime > 0) == true),
    ];

    public void FindDue(List<TutorialTypeEnum> due)
    {
        foreach (var (first, next) in _parts) if (tutorials.IsTutorialDone(first)) due.Add(next);
    }
}
