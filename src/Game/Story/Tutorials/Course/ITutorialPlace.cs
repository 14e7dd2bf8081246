namespace Quenvell.Game;

/// <summary>A place that steps with this action show, such as the site of a new building. The camera flies there and stays.</summary>
public interface ITutorialPlace
{
    TutorialStepCustomActionTypeEnum Type { get; }

    /// <summary>Returns null if there is no such place now. The lesson then goes on without it.</summary>
    Vector3? FindPlace();
}
