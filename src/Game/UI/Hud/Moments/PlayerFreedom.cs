namespace Quenvell.Game;

/// <summary>
/// Whether something may begin for the player now, from what he only sees to what he can do. <see cref="PlayerAttention"/> has the last answer.
/// </summary>
public sealed class PlayerFreedom(
    TutorialManager tutorials, HighlightModel highlight, Limelight limelight, GameInputModel input, WindowsModel windows, FeatureScenes otherScenes,
    Scenes scenes)
{
    /// <summary>No loading screen, other scene or window keeps him from the world.</summary>
    public bool SeesWorld => !windows.CoversWorld && !otherScenes.AreShown && !scenes.IsLoaded(nameof(SceneTypeEnum.LoadingScreen));

    /// <summary>He sees the world, and no lesson leads him.</summary>
    public bool IsUnled => SeesWorld && !tutorials.IsTutorialStarted;

    /// <summary>He can go where he likes: no lesson leads him, and nothing is shown to him or holds him.</summary>
    public bool CanGo => IsUnled && IsUnheld;

    /// <summary>He can go where he likes, though a lesson may speak to him on his way.</summary>
    public bool CanGoListening => SeesWorld && !highlight.IsOn && IsUnheld;

    private bool IsUnheld => limelight.IsFree && !input.IsBlocked;
}
