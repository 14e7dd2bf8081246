namespace Quenvell.Data;

/// <summary>
/// One step of a lesson. The first of these that is set decides what the step does: an outside event to wait for, a hint, a label, a time, a camera move, a
/// place to reach, particles to catch, a dialogue, elements to highlight.
/// </summary>
public sealed class TutorialStepSO : IConfigurationAsset
{
    /// <summary>The only layer in which the step makes sense, or null for any. In other layers the step is skipped.</summary>
    public LayerTypeEnum? Layer { get; set; }

    /// <summary>A player who has bought this upgrade needs no such step.</summary>
    public UpgradeTypeEnum TaughtUpgrade { get; set; }

    /// <summary>What the guide says. The elements of the step are highlighted after this. In the last step, they aren't highlighted at all.</summary>
    public DialogueTypeEnum DialogueType { get; set; }

    /// <summary>Whether the player is held during the dialogue.</summary>
    public bool BlockInput { get; set; } = true;

    /// <summary>Whether the dialogue is never repeated, even if the lesson begins again.</summary>
    public bool IsSave { get; set; }

    /// <summary>
    /// Seconds until a highlight ends by itself, for buttons that cost something and elements that are only shown. 0 waits for the press. If the element can't
    /// be pressed, the lesson ends and comes again later, but the last button of a lesson is skipped instead.
    /// </summary>
    public float HighlightTime { get; set; }

    /// <summary>Whether the button costs nothing only in this lesson. It is never skipped, so that the player gets what they were promised.</summary>
    public bool IsGift { get; set; }

    /// <summary>The corner from which the hand points. From below, it hides neither the title nor the close button of a window.</summary>
    public TutorialHighlightPositionEnum HighlightPosition { get; set; } = TutorialHighlightPositionEnum.BottomRight;

    /// <summary>Whether the hand also points at highlights that end by themselves.</summary>
    public bool PointHandVisibility { get; set; }

    /// <summary>The elements to highlight, one after another.</summary>
    public List<UITypeEnum> UIElements { get; set; } = [];

    /// <summary>Whether the step shows or hides the arrow in the world.</summary>
    public bool IsLabelSpawnStep { get; set; }

    public bool IsLabelEnabled { get; set; }

    public Vector3 LabelSpawnPosition { get; set; }

    public string LabelText { get; set; } = "";

    public bool IsCameraMovementStep { get; set; }

    public Vector3 NextCameraPosition { get; set; }

    /// <summary>Duration of the camera move in seconds.</summary>
    public float CameraMovementTime { get; set; }

    /// <summary>Whether the camera moves to <see cref="NextCameraPosition"/>. It stays there until a later step brings it back or releases it.</summary>
    public bool IsCameraMovingToTarget { get; set; }

    /// <summary>Whether the camera returns to where it came from.</summary>
    public bool IsCameraMovingFromTarget { get; set; }

    /// <summary>How much nearer the camera comes to the place.</summary>
    public float ZoomValue { get; set; } = 80;

    /// <summary>Duration of the zoom in seconds.</summary>
    public float ZoomDuration { get; set; } = 0.8f;

    /// <summary>Whether the step puts a mark into the world, to which the player flies.</summary>
    public bool IsObjectToSpawnStep { get; set; }

    public Vector3 ObjectSpawnPosition { get; set; }

    public ReachPointTypeEnum ReachPointType { get; set; }

    /// <summary>
    /// Whether the step scatters particles for the player to catch. The step ends as soon as the particles are there, and the next one waits until all are
    /// caught.
    /// </summary>
    public bool IsSingleParticleSpawn { get; set; }

    public Vector2Int TilePosition { get; set; }

    public int SpawnAmount { get; set; }

    /// <summary>The point around which the particles are scattered.</summary>
    public Vector3 WorldPosition { get; set; }

    public float HotSpotRadius { get; set; }

    public bool IsSingleTutorialHintSpawn { get; set; }

    public TutorialHintTypeEnum TutorialHintType { get; set; }

    /// <summary>Seconds that the step waits without doing anything else.</summary>
    public float WaitingTimeToNextStep { get; set; }

    /// <summary>Whether the step waits for a <see cref="GoToNextStepSignal"/> from outside the lesson.</summary>
    public bool IsWaitingForAction { get; set; }

    /// <summary>Something else that happens when the step begins.</summary>
    public TutorialStepCustomActionTypeEnum TutorialStepCustomActionType { get; set; }

    /// <summary>The button that is unlocked when the step begins. It stays unlocked once the lesson is done.</summary>
    public UITypeEnum FeatureToUnlock { get; set; }
}
