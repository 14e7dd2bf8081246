namespace Quenvell.Game;

/// <summary>Saves the running lesson as done before its end, so that it won't begin again if the game is closed now.</summary>
internal sealed class CompleteEarly(TutorialManager tutorials, TutorialCompletion completion) : ITutorialAction
{
    public TutorialStepCustomActionTypeEnum Type => TutorialStepCustomActionTypeEnum.SetCompleteTutorialStateAndContinueTutorial;

    public void Run(TutorialStepSO step)
    {
        completion.Keep(tutorials.CurrentTutorial);
    }
}
