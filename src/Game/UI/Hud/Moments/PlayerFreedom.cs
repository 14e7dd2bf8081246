namespace Quenvell.Game;

/// <summary>Whether the player has the world before him, and can go where he likes.</summary>
internal sealed class PlayerFreedom(TutorialManager tutorials, Limelight limelight, GameInputModel input, WindowsModel windows)
{
    public bool CanGo => !tutorials.IsTutorialStarted && limelight.IsFree && !input.IsBlocked && !windows.CoversWorld;
}
