namespace Quenvell.Game;

/// <summary>Where the arrow before the player shall lead: to where a lesson wants him, else to where the signpost leads him, else back to the middle.</summary>
public sealed class PlayerArrowAim(
    PlayerStorageManager storage, GuidedWay guidedWay, TutorialManager tutorials, Limelight limelight, HighlightModel highlight, OpenBillboards billboards,
    QuestMediator quests, Scenes scenes)
{
    /// <summary>Where a lesson wants him.</summary>
    public Vector3? Wanted { get; set; }

    public Vector3 Goal => Wanted ?? guidedWay.Goal?.Place ?? Vector3.Zero;

    /// <summary>To which he travels from there, if that is what he is led to.</summary>
    public LayerTypeEnum? NextLayer => Wanted is null ? guidedWay.Goal?.NextLayer : null;

    /// <summary>The signpost leads there as well.</summary>
    public bool IsGuided => Wanted is null && guidedWay.Goal is not null;

    /// <summary>He has to go there now.</summary>
    public bool IsUrgent => Wanted is not null || (storage.IsNearlyFull && Goal == Vector3.Zero);

    /// <summary>It only knows the way home.</summary>
    public bool IsFaint => !IsUrgent && guidedWay.Goal is null;

    /// <summary>While the world still hides, something new is celebrated, such as a level, or a lesson points at something else, it can wait.</summary>
    public bool IsDue =>
        Wanted is not null
        || (limelight.IsFree && !highlight.IsOn && (IsUrgent || !tutorials.IsTutorialStarted) && !IsNeedless
            && !scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen)));

    /// <summary>A billboard tells of its goal already, or would half hide the faint way home, which nobody looks for while a reward waits, either.</summary>
    private bool IsNeedless => IsGuided ? guidedWay.IsReached : IsFaint && (billboards.AreAnyOpen || quests.IsRewardWaiting());
}
