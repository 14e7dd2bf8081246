namespace Quenvell.Game;

/// <summary>The current input state and the one before it was blocked. While the player's input is held, the state is always Block.</summary>
public sealed class GameInputModel(PlayerHolds holds)
{
    private InputStateContainer _asked;

    /// <summary>Raised after a short press anywhere on the world, even if the input is blocked.</summary>
    public event Action? WorldClicked;

    public InputStateContainer InputStateContainer => holds.IsHeld(PlayerHoldEnum.Input) ? new InputStateContainer(InputStateEnum.Block, 0) : _asked;

    public InputStateContainer PreviousInputStateContainer { get; private set; }

    public bool IsBlocked => InputStateContainer.State == InputStateEnum.Block;

    internal void ClickWorld() => WorldClicked?.Invoke();

    /// <summary>Changes the state. None restores the state before the last block.</summary>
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
