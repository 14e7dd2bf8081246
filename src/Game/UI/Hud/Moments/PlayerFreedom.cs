namespace Quenvell.Game;

/// <summary>Whether the player has the world before him, and can go where he likes.</summary>
internal sealed class PlayerFreedom(TutorialManager tutorials, Limelight limelight, GameInputModel input, WindowsModel windows)
{
    /// <summary>A lesson says where.</summary>
    public bool IsTaught => tutorials.IsTutorialStarted;

    public bool CanGo => CanAsk && limelight.IsFree;

    /// <summary>The same, though he may leave only when something has been celebrated.</summary>
    public bool CanAsk => !IsTaught && !input.IsBlocked && !windows.CoversWorld;
}
