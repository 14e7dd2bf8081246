namespace Quenvell.Game;

/// <summary>What the player's input means now, and what it meant before it was blocked. While somebody holds it, it means nothing.</summary>
public sealed class GameInputModel(PlayerHolds holds)
{
    private InputStateContainer _asked;

    /// <summary>A short press on the world, whatever lies there, also while the player is held.</summary>
    public event Action? WorldClicked;

    public InputStateContainer InputStateContainer => holds.IsHeld(PlayerHoldEnum.Input) ? new InputStateContainer(InputStateEnum.Block, 0) : _asked;

    public InputStateContainer PreviousInputStateContainer { get; private set; }

    public bool IsBlocked => InputStateContainer.State == InputStateEnum.Block;

    internal void ClickWorld() => WorldClicked?.Invoke();

    /// <summary>A block remembers the state before it; asking for none brings that back.</summary>
    public void Change(InputStateContainer wanted)
    {
        if (wanted.State == InputStateEnum.None)
        {
            _asked = PreviousInputStateContainer;
            return;
        }

        if (_asked.State != InputStateEnum.Block) PreviousInputStateContainer = _asked;
        _asked = wanted;
    }
}
