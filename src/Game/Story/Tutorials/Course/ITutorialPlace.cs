namespace Quenvell.Game;

/// <summary>A place of a feature that a step with this action shows, such as the site of something new. The camera flies there and stays.</summary>
public interface ITutorialPlace
{
    TutorialStepCustomActionTypeEnum Type { get; }

    /// <summary>Null if there is no such place now; then the lesson goes on without it.</summary>
    Vector3? FindPlace();
}
