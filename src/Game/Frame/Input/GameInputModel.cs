namespace Quenvell.Game;

/// <summary>What the player's input means now, and what it meant before it was blocked. While somebody holds him it means nothing.</summary>
public sealed class GameInputModel
{
    private InputStateContainer _asked;

    public InputStateContainer InputStateContainer => IsHeld ? new InputStateContainer(InputStateEnum.Block, 0) : _asked;

    public InputStateContainer PreviousInputStateContainer { get; private set; }

    public bool IsBlocked => InputStateContainer.State == InputStateEnum.Block;

    /// <summary>As <see cref="PlayerHolds"/> says.</summary>
    public bool IsHeld { get; set; }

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
