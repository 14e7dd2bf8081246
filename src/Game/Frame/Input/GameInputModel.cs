namespace Quenvell.Game;

/// <summary>The player's use of the world, by flying and clicks.</summary>
public sealed class GameInputModel(PlayerHolds holds, WindowsModel windows)
{
    /// <summary>Behind a window that hides the world, keys and stick don't fly the pilot either.</summary>
    public bool IsBlocked => holds.IsHeld(PlayerHoldEnum.Input) || windows.HidesWorld;
}
