namespace Quenvell.Data;

/// <summary>
/// One step of a lesson. The first of these that it has decides how it goes: an outside event that it waits for, a hint, a label,
/// a time, a camera move, a place to reach, particles to catch, a dialogue, elements that are highlighted.
/// </summary>
public sealed class TutorialStepSO : IConfigurationAsset
{
    /// <summary>The one layer in which it makes sense, if not everywhere. Elsewhere it is passed over.</summary>
    public LayerTypeEnum? Layer { get; set; }

    /// <summary>The button that the player learns to use by it. Who has used that already is spared the step.</summary>
    public UITypeEnum Teaches { get; set; }

    /// <summary>Who has completed this mission has done the step in his own way, and it ends also while it waits for him or speaks.</summary>
    public MissionIDTypeEnum TaughtMission { get; set; }

    /// <summary>Who has heard this once was past the step when he left. Its own step keeps it with <see cref="IsSave"/>.</summary>
    public DialogueTypeEnum TaughtDialogue { get; set; }

    /// <summary>What is said. What the step highlights follows when it is over, or together with it if the player is not held.</summary>
    public DialogueTypeEnum DialogueType { get; set; }

    /// <summary>
    /// The player is held while it is said, and asks for each sentence. Otherwise he flies on, and the lesson goes on with what it wants him to do;
    /// only before the next words, and at the end, it waits until he has heard these.
    /// </summary>
    public bool BlockInput { get; set; } = true;

    /// <summary>It is never said again, although the lesson may begin anew.</summary>
    public bool IsSave { get; set; }

    /// <summary>
    /// Seconds until a highlight ends by itself, for what is only shown. 0 waits for the press. What can't be pressed ends the lesson,
    /// which comes again; the last button of a lesson is passed over instead.
    /// </summary>
    public float HighlightTime { get; set; }

    /// <summary>
    /// Where the hand comes from, unless it would hide other buttons there. From below it hides neither the head of a window nor its button for closing.
    /// </summary>
    public TutorialHighlightPositionEnum HighlightPosition { get; set; } = TutorialHighlightPositionEnum.BottomRight;

    /// <summary>Shows the hand also on highlights that end by themselves.</summary>
    public bool PointHandVisibility { get; set; }

    /// <summary>What is highlighted, one after another.</summary>
    public List<UITypeEnum> UIElements { get; set; } = [];

    /// <summary>Shows or hides the arrow in the world.</summary>
    public bool IsLabelSpawnStep { get; set; }

    /// <summary>Whether the arrow is shown.</summary>
    public bool IsLabelEnabled { get; set; }

    /// <summary>Where the arrow stands.</summary>
    public Vector3 LabelSpawnPosition { get; set; }

    /// <summary>What is written on it.</summary>
    public string LabelText { get; set; } = "";

    /// <summary>Moves the camera.</summary>
    public bool IsCameraMovementStep { get; set; }

    /// <summary>To where.</summary>
    public Vector3 NextCameraPosition { get; set; }

    /// <summary>In how many seconds.</summary>
    public float CameraMovementTime { get; set; }

    /// <summary>It goes there, and stays until a later step brings it back or lets it go.</summary>
    public bool IsCameraMovingToTarget { get; set; }

    /// <summary>It returns to where it came from.</summary>
    public bool IsCameraMovingFromTarget { get; set; }

    /// <summary>How much nearer the camera comes there.</summary>
    public float ZoomValue { get; set; } = 80;

    /// <summary>In how many seconds it comes nearer.</summary>
    public float ZoomDuration { get; set; } = 0.8f;

    /// <summary>Puts a mark into the world to which the player flies.</summary>
    public bool IsObjectToSpawnStep { get; set; }

    /// <summary>Where the mark is.</summary>
    public Vector3 ObjectSpawnPosition { get; set; }

    /// <summary>What it looks like.</summary>
    public ReachPointTypeEnum ReachPointType { get; set; }

    /// <summary>Scatters particles for the player to catch. The step ends as soon as they are there; the next one waits for them.</summary>
    public bool IsSingleParticleSpawn { get; set; }

    /// <summary>The tile that they belong to.</summary>
    public Vector2Int TilePosition { get; set; }

    /// <summary>How many.</summary>
    public int SpawnAmount { get; set; }

    /// <summary>Around where.</summary>
    public Vector3 WorldPosition { get; set; }

    /// <summary>How far around.</summary>
    public float HotSpotRadius { get; set; }

    /// <summary>Opens a hint.</summary>
    public bool IsSingleTutorialHintSpawn { get; set; }

    /// <summary>Which hint.</summary>
    public TutorialHintTypeEnum TutorialHintType { get; set; }

    /// <summary>Does nothing but wait for so many seconds.</summary>
    public float WaitingTimeToNextStep { get; set; }

    /// <summary>Ends when something outside says so.</summary>
    public bool IsWaitingForAction { get; set; }

    /// <summary>The player may also close the window in which it lights something, and learns it later.</summary>
    public bool CanClose { get; set; }

    /// <summary>What else it does as it begins.</summary>
    public TutorialStepCustomActionTypeEnum TutorialStepCustomActionType { get; set; }

    /// <summary>The button that is unlocked as it begins, for good when the lesson is done.</summary>
    public UITypeEnum FeatureToUnlock { get; set; }

    /// <summary>It shows a part of the interface, or waits for what the player does in the world.</summary>
    internal bool HasAim => UIElements.Count > 0 || IsObjectToSpawnStep || (IsWaitingForAction && CameraMovementTime == 0);
}
