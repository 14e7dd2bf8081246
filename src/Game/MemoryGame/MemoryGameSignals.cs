namespace Quenvell.Game;

/// <summary>Shows the memory game or leaves it.</summary>
public sealed class MemoryGameSceneSignal
{
    public bool State;
}

public sealed class MemoryGameChangeTicketValueSignal;

public sealed class MemoryGameRequestStartSignal;

public sealed class MemoryGameChangeStateSignal
{
    public MemoryGameStateEnum MemoryGameState;

    public MemoryGameLossReasonEnum LossReasonEnum;
}

public sealed class CellTapSignal
{
    public required CellController CellController;
}

/// <summary>Offers to revive the pilot after a fall.</summary>
public sealed class MemoryGameOpenReviveWindowSignal() : WindowSignal(WindowTypeEnum.MemoryGameReviveWindow)
{
    public required MemoryGameStateModel Model;
}

/// <summary>Opens the summary of a finished run.</summary>
public sealed class MemoryGameOpenSummaryWindowSignal() : WindowSignal(WindowTypeEnum.MemoryGameSummaryWindow)
{
    public int Level;

    public float Points;

    public Dictionary<ResourceTypeEnum, int> Rewards = [];
}

/// <summary>Shows a bonus as a floating text.</summary>
public sealed class MemoryGameSpawnPointSignal
{
    public string Text = "";
}

/// <summary>Shows or hides the billboard of the memory floor.</summary>
public sealed class MemoryGameBillboardDiegeticToggleSignal
{
    public bool Enable;
}

/// <summary>Pauses or resumes the time for looking at the cells.</summary>
public sealed class MemoryGamePreparationStatePauseSignal
{
    public bool State;
}

/// <summary>Highlights the cell on which the pilot stands.</summary>
public sealed class MemoryGameHighlightFirstCellSignal;

/// <summary>Highlights the cells to remember, one after another.</summary>
public sealed class MemoryGameHighlightSequenceSignal;

public sealed class MemoryGameDisableCellHighlightSignal;

public sealed class TreasureGameChangeStateSignal
{
    public TreasureStateEnum State;
}

/// <summary>Shows what the player has won in the treasure round.</summary>
public sealed class MemoryGameTreasureGameSummaryWindowSignal() : WindowSignal(WindowTypeEnum.MemoryGameTreasureSummaryWindow)
{
    public Dictionary<ResourceTypeEnum, int> Rewards = [];
}
