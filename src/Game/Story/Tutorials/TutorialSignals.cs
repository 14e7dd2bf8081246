namespace Quenvell.Game;

/// <summary>
/// Requests a lesson. The request is forgotten if the lesson is done or another one is running, so a lesson that must not be lost also needs an <see
/// cref="ITutorialReason"/>.
/// </summary>
public sealed class TutorialSignal(TutorialTypeEnum tutorialTypeToPlay)
{
    public TutorialTypeEnum TutorialTypeToPlay = tutorialTypeToPlay;
}

/// <summary>Stops a running lesson, since the player has turned away from it. The lesson can be requested again.</summary>
public sealed class StopTutorialSignal
{
    /// <summary>The lesson to stop. Another one goes on undisturbed. None stops any lesson.</summary>
    public TutorialTypeEnum TutorialType;

    /// <summary>Seconds during which the lesson doesn't begin again by itself, since the player can't follow it now.</summary>
    public double Rest;
}

/// <summary>Raised when a lesson is done and saved as such.</summary>
public sealed class TutorialCompletionSignal
{
    public TutorialTypeEnum TutorialType;
}

/// <summary>Raised when something has happened in the world that the running lesson waits for.</summary>
public sealed class GoToNextStepSignal;

/// <summary>Raised when the player has pressed the highlighted element, or has looked at it long enough.</summary>
public sealed class TutorialStepCompleteSignal
{
    public TutorialStepTypeEnum TutorialStepType;
}

/// <summary>Highlights one element by darkening everything else, or ends the highlight.</summary>
public sealed class HighlightElementSignal
{
    public UITypeEnum UIElementToHighlight;

    public TutorialHighlightPositionEnum HighlightPosition;

    public bool IsHighlighted;

    /// <summary>In seconds. 0 waits for the press.</summary>
    public float HighlightTime;

    /// <summary>Whether the step is skipped if the element can't be pressed.</summary>
    public bool CanBeSkipped;

    /// <summary>Whether the hand points at the element even if no press is awaited.</summary>
    public bool PointHandVisibility;
}

public sealed class OpenTutorialHintSignal
{
    public TutorialHintTypeEnum TutorialHintType;
}

/// <summary>Raised when a lesson shows the player a place in the world.</summary>
public sealed class TutorialPlaceSignal
{
    public Vector3 WorldPosition;
}

/// <summary>Unfolds the missions of a quest in the quest window.</summary>
public sealed class TutorialExpandQuestContainerSignal
{
    public QuestTypeEnum QuestType;
}

/// <summary>Shows the labels of the gluon fields at once.</summary>
public sealed class MagneticFieldsUnlockSignal;

/// <summary>Puts the camera at its usual distance at once.</summary>
public sealed class ResetTutorialCameraZoomAfterCameraMovementToTargetSignal
{
    public float Offset;
}

/// <summary>Lets the player deliver to star sites.</summary>
public sealed class UnlockPreBuildSimplifiedSolarSystemCollectSystemSignal;

/// <summary>Shows or hides the lesson's arrow in the world, with its label.</summary>
public sealed class TutorialArrowDiegeticSignal
{
    public bool IsVisible;

    public Vector3? WorldPosition;

    public string Label = "";
}
