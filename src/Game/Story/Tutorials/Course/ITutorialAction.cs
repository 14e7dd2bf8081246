namespace Quenvell.Game;

/// <summary>Something that a step of a lesson does in another feature.</summary>
public interface ITutorialAction
{
    TutorialStepCustomActionTypeEnum Type { get; }

    void Run(TutorialStepSO step);
}
