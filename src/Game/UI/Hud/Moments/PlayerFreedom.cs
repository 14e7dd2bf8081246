namespace Quenvell.Game;

/// <summary>Whether the player has the world before him, and can go where he likes.</summary>
internal sealed class PlayerFreedom(TutorialManager tutorials, Limelight limelight, GameInputModel input, WindowsModel windows)
{
    /// <summary>A lesson says where.</summary>
    public bool IsTaught => tutorials.IsTutorialStarted;

    public bool CanGo => !IsTaught && limelight.IsFree && !input.IsBlocked && !windows.CoversWorld;
}
