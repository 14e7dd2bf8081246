namespace Quenvell.Game;

/// <summary>The player's use of the world, by flying and clicks.</summary>
public sealed class GameInputModel(PlayerHolds holds)
{
    /// <summary>Raised after a short press anywhere on the world, even if the input is blocked.</summary>
    public event Action? WorldClicked;

    public bool IsBlocked => holds.IsHeld(PlayerHoldEnum.Input);

    internal void ClickWorld() => WorldClicked?.Invoke();
}
