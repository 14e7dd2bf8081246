namespace Quenvell.Game;

/// <summary>Starts a tutorial.</summary>
public sealed class TutorialSignal(TutorialTypeEnum tutorialTypeToPlay)
{
    public TutorialTypeEnum TutorialTypeToPlay = tutorialTypeToPlay;
}

/// <summary>The reason for the running tutorial is gone.</summary>
public sealed class StopTutorialSignal;

/// <summary>A tutorial is done.</summary>
public sealed class TutorialCompletionSignal
{
    public TutorialTypeEnum TutorialType;
}

/// <summary>Puts the camera at its usual distance at once.</summary>
public sealed class ResetTutorialCameraZoomAfterCameraMovementToTargetSignal
{
    public float Offset;
}

/// <summary>Lets the player deliver to star sites.</summary>
public sealed class UnlockPreBuildSimplifiedSolarSystemCollectSystemSignal;
