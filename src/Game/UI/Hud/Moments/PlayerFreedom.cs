namespace Quenvell.Game;

/// <summary>
/// Answers whether something may begin for the player now. The conditions become stricter from property to property, and <see cref="PlayerAttention"/> is the
/// strictest. Only the last property is about what the player has asked for.
/// </summary>
public sealed class PlayerFreedom(
    TutorialManager tutorials, HighlightModel highlight, Limelight limelight, GameInputModel input, WindowsModel windows, FeatureScenes otherScenes,
    Scenes scenes)
{
    /// <summary>Whether the player sees the world, without a loading screen, another scene or a window in front of it.</summary>
    public bool SeesWorld => !windows.HidesWorld && !otherScenes.AreShown && !scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen));

    /// <summary>Whether the player sees the world and no lesson is running.</summary>
    public bool IsUnled => SeesWorld && !tutorials.IsTutorialStarted;

    /// <summary>Whether the player can go anywhere: no lesson is running, and nothing is shown to them or holds them.</summary>
    public bool CanGo => IsUnled && limelight.IsFree && !input.IsBlocked;

    /// <summary>Whether the player can set out for a goal that they have chosen, even while a lesson speaks or a new level is celebrated.</summary>
    public bool CanSetOut => SeesWorld && !highlight.IsOn && !input.IsBlocked;
}
