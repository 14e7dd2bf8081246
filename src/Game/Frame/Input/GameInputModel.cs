namespace Quenvell.Game;

/// <summary>What the player's input means now, and what it meant before it was blocked.</summary>
public sealed class GameInputModel
{
    public InputStateContainer InputStateContainer { get; private set; }

    public InputStateContainer PreviousInputStateContainer { get; private set; }

    public bool IsBlocked => InputStateContainer.State == InputStateEnum.Block;

    /// <summary>A block remembers the state before it; asking for none brings that back.</summary>
    public void Change(InputStateContainer wanted)
    {
        if (wanted.State == InputStateEnum.None)
        {
            InputStateContainer = PreviousInputStateContainer;
            return;
        }

        if (!IsBlocked) PreviousInputStateContainer = InputStateContainer;
        InputStateContainer = wanted;
    }
}
