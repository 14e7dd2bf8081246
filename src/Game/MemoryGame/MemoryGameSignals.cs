namespace Quenvell.Game;

/// <summary>Shows the memory game or leaves it.</summary>
public sealed class MemoryGameSceneSignal
{
    public bool State;
}

/// <summary>The player wants to play a round.</summary>
public sealed class MemoryGameRequestStartSignal;

/// <summary>Puts the memory game into another state.</summary>
public sealed class MemoryGameChangeStateSignal
{
    public MemoryGameStateEnum MemoryGameState;

    public MemoryGameLossReasonEnum LossReasonEnum;
}

/// <summary>A round is over.</summary>
public sealed class MemoryGameOpenSummaryWindowSignal
{
    public int Level;

    public float Points;

    public Dictionary<ResourceTypeEnum, int> Rewards = [];
}

/// <summary>Points rise from the grid.</summary>
public sealed class MemoryGameSpawnPointSignal
{
    public string Text = "";
}

/// <summary>Puts the treasure round into another state.</summary>
public sealed class TreasureGameChangeStateSignal
{
    public TreasureStateEnum State;
}
