namespace Quenvell.Game;

/// <summary>The player's use of the world, by flying and clicks.</summary>
public sealed class GameInputModel(PlayerHolds holds)
{
    public bool IsBlocked => holds.IsHeld(PlayerHoldEnum.Input);
}
