namespace Quenvell.Game;

/// <summary>
/// Asks for a lesson. Nothing happens if it is done or another one runs: the wish is forgotten,
/// so whatever must not be lost is named by an <see cref="ITutorialReason"/> as well.
/// </summary>
public sealed class TutorialSignal(TutorialTypeEnum tutorialTypeToPlay)
{
    public TutorialTypeEnum TutorialTypeToPlay = tutorialTypeToPlay;

    /// <summary>
    /// The player has just claimed something. While that is celebrated, and if it teaches him a new button, the lesson comes later, when its reason finds him
    /// at peace.
    /// </summary>
    public bool IsAfterClaim;
}

/// <summary>The reason for a running lesson is gone, because the player has walked away from it. It can be asked for again.</summary>
public sealed class StopTutorialSignal
{
    /// <summary>The lesson that the sender has started; another one goes on undisturbed. None ends whichever runs.</summary>
    public TutorialTypeEnum TutorialType;

    /// <summary>For so many seconds it doesn't begin anew by itself: what it points at can't be pressed, or the player has something else in mind.</summary>
    public double Rest;
}

/// <summary>A lesson is done, and noted as such.</summary>
public sealed class TutorialCompletionSignal
{
    public TutorialTypeEnum TutorialType;
}

/// <summary>What the running lesson waited for has happened in the world.</summary>
public sealed class GoToNextStepSignal;

/// <summary>The player has pressed what was highlighted, or has looked at it long enough.</summary>
public sealed class TutorialStepCompleteSignal
{
    public TutorialStepTypeEnum TutorialStepType;

    public bool IsPressed;
}

/// <summary>Darkens everything but one element, or brings the light back.</summary>
public sealed class HighlightElementSignal
{
    public UITypeEnum UIElementToHighlight;

    public TutorialHighlightPositionEnum HighlightPosition;

    public bool IsHighlighted;

    /// <summary>Seconds; 0 waits for the press.</summary>
    public float HighlightTime;

    /// <summary>Nobody waits for the press if it can't be done.</summary>
    public bool CanBeSkipped;

    /// <summary>Everything else can be used as well. Who does so has left the lesson, which comes again later.</summary>
    public bool CanWait;

    /// <summary>The player may close the window that it is in, and has left the lesson then.</summary>
    public bool CanClose;

    /// <summary>Lets the hand point although nobody waits for a press.</summary>
    public bool PointHandVisibility;
}

/// <summary>Opens a hint.</summary>
public sealed class OpenTutorialHintSignal
{
    public TutorialHintTypeEnum TutorialHintType;
}

/// <summary>A lesson shows the player a place in the world.</summary>
public sealed class TutorialPlaceSignal
{
    public Vector3 WorldPosition;
}

/// <summary>Rolls out the missions of a quest in its window.</summary>
public sealed class TutorialExpandQuestContainerSignal
{
    public QuestTypeEnum QuestType;
}

/// <summary>Lets the labels of the gluon fields appear at once.</summary>
public sealed class MagneticFieldsUnlockSignal;

/// <summary>Puts the camera at its usual distance at once.</summary>
public sealed class ResetTutorialCameraZoomAfterCameraMovementToTargetSignal
{
    public float Offset;
}

/// <summary>Lets the player deliver to star sites.</summary>
public sealed class UnlockPreBuildSimplifiedSolarSystemCollectSystemSignal;

/// <summary>Puts the lesson's arrow with its label into the world, or takes it away.</summary>
public sealed class TutorialArrowDiegeticSignal
{
    public bool IsVisible;

    public Vector3? WorldPosition;

    public string Label = "";
}
