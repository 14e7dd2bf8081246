namespace Quenvell.Game;

/// <summary>Chooses the goal of the arrow beside the pilot. A lesson comes first, then the guide's next goal, then the middle of the world.</summary>
public sealed class PlayerArrowAim(
    PlayerStorageManager storage, GuidedWay guidedWay, TutorialManager tutorials, Limelight limelight, HighlightModel highlight, OpenBillboards billboards,
    WayButtons buttons, QuestMediator quests, MissionChoice choice, Scenes scenes)
{
    /// <summary>The goal of a lesson, or null.</summary>
    public Vector3? Wanted { get; set; }

    public Vector3 Goal => Wanted ?? guidedWay.Goal?.Place ?? Vector3.Zero;

    /// <summary>The layer to which the player should travel from the goal, or null.</summary>
    public LayerTypeEnum? NextLayer => Wanted is null ? guidedWay.Goal?.NextLayer : null;

    /// <summary>Whether the arrow leads to the guide's goal.</summary>
    public bool IsGuided => Wanted is null && guidedWay.Goal is not null;

    /// <summary>Whether the player should go there now, for a lesson or because the storage is nearly full.</summary>
    public bool IsUrgent => Wanted is not null || (storage.IsNearlyFull && Goal == Vector3.Zero);

    /// <summary>Whether the arrow only points back to the middle of the world.</summary>
    public bool IsFaint => !IsUrgent && guidedWay.Goal is null;

    /// <summary>
    /// Whether the arrow should be shown. Unless a lesson needs it, it waits for the loading screen and celebrations such as a new level. During lessons it
    /// only leads home with a full storage, which is also how the first lesson ends.
    /// </summary>
    public bool IsDue
    {
        get
        {
            if (Wanted is not null) return true;
            if (!limelight.IsFree || highlight.IsOn) return false;
            if (tutorials.IsTutorialStarted && !IsUrgent) return false;
            return !IsNeedless && !scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen));
        }
    }

    /// <summary>
    /// Whether the arrow has no use now: the guide's goal is reached or only a button away, or the way home would distract from a waiting reward, a choice
    /// or a billboard.
    /// </summary>
    private bool IsNeedless => IsGuided
        ? guidedWay.IsReached || buttons.Lit is not null
        : quests.IsRewardWaiting() || choice.IsDue || (IsFaint && billboards.AreAnyOpen);
}
