namespace Quenvell.Game;

/// <summary>Shows the memory game or leaves it.</summary>
public sealed class MemoryGameSceneSignal
{
    public bool State;
}

/// <summary>The player has more tickets, or less.</summary>
public sealed class MemoryGameChangeTicketValueSignal;

/// <summary>The player wants to play a round.</summary>
public sealed class MemoryGameRequestStartSignal;

/// <summary>Puts the memory game into another state.</summary>
public sealed class MemoryGameChangeStateSignal
{
    public MemoryGameStateEnum MemoryGameState;

    public MemoryGameLossReasonEnum LossReasonEnum;
}

/// <summary>The player has tapped a cell.</summary>
public sealed class CellTapSignal
{
    public required CellController CellController;
}

/// <summary>He has fallen and may buy his way back.</summary>
public sealed class MemoryGameOpenReviveWindowSignal : WindowSignal
{
    public required MemoryGameStateModel Model;
}

/// <summary>A round is over.</summary>
public sealed class MemoryGameOpenSummaryWindowSignal : WindowSignal
{
    public int Level;

    public float Points;

    public MemoryGameLossReasonEnum LossReasonEnum;

    public Dictionary<ResourceTypeEnum, int> Rewards = [];
}

/// <summary>Points rise from the grid.</summary>
public sealed class MemoryGameSpawnPointSignal
{
    public string Text = "";
}

/// <summary>Shows or hides what the structure offers to who stands at it.</summary>
public sealed class MemoryGameBillboardDiegeticToggleSignal
{
    public bool Enable;
}

/// <summary>Stops the time in which the player may look, or lets it run.</summary>
public sealed class MemoryGamePreparationStatePauseSignal
{
    public bool State;
}

/// <summary>A lesson points at the cell on which the player stands.</summary>
public sealed class MemoryGameHighlightFirstCellSignal;

/// <summary>A lesson points at the cells to remember, one after another.</summary>
public sealed class MemoryGameHighlightSequenceSignal;

/// <summary>The lesson points at no cell any more.</summary>
public sealed class MemoryGameDisableCellHighlightSignal;

/// <summary>Puts the treasure round into another state.</summary>
public sealed class TreasureGameChangeStateSignal
{
    public TreasureStateEnum State;
}

/// <summary>What the treasure was.</summary>
public sealed class MemoryGameTreasureGameSummaryWindowSignal : WindowSignal
{
    public Dictionary<ResourceTypeEnum, int> Rewards = [];
}
