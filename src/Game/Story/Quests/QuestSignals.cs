namespace Quenvell.Game;

/// <summary>The player claims a finished mission.</summary>
public sealed class MissionEndSignal
{
    public string MissionId = "";

    public string QuestId = "";

    public float Exp;

    public Dictionary<ResourceTypeEnum, int> Resource = [];
}

/// <summary>A mission has reached its goal.</summary>
public sealed class MissionCompleteSignal
{
    public MissionIDTypeEnum MissionIdType;
}

/// <summary>A mission was claimed and paid.</summary>
public sealed class MissionClaimSignal
{
    public MissionIDTypeEnum MissionIDType;
}

/// <summary>Every mission of a quest is claimed.</summary>
public sealed class QuestCompletedSignal
{
    public QuestTypeEnum QuestType;
}

/// <summary>The player takes the reward of a quest.</summary>
public sealed class QuestClaimedSignal
{
    public required QuestData QuestData;

    /// <summary>2 if he has it doubled.</summary>
    public int Times = 1;
}

/// <summary>A quest was claimed.</summary>
public sealed class QuestFinishSignal
{
    public QuestTypeEnum QuestType;

    /// <summary>What the player has got for it.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, double> Reward = new Dictionary<ResourceTypeEnum, double>();
}

/// <summary>Something else is done that deserves a golden moment.</summary>
/// <param name="Caption">What has happened, in two or three words.</param>
/// <param name="Title">What is done.</param>
/// <param name="Next">What comes after it.</param>
public sealed record TriumphSignal(string Caption, string Title, string Next)
{
    /// <summary>What it has brought, which flies to the balances from there.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, double> Reward { get; init; } = new Dictionary<ResourceTypeEnum, double>();
}

/// <summary>Nothing is left to do of what a universe has in store after its story.</summary>
public sealed class LooseEndsTiedSignal;

/// <summary>The game scene asks for the quests to be made.</summary>
public sealed class QuestInitializerSignal;

/// <summary>Has the open missions counted anew.</summary>
public sealed class QuestProgressSignal;

/// <summary>Finishes a quest, or all of them, for a developer.</summary>
public sealed class DebugQuestCompleteSignal
{
    public QuestTypeEnum QuestTypeEnum;
}

/// <summary>A magnetic field has produced particles.</summary>
public sealed class ProduceQuestSignal
{
    public int Value;

    public LayerTypeEnum LayerType;
}

/// <summary>A magnetic field was filled up.</summary>
public sealed class GluonFieldFillSignal;

/// <summary>Opens or closes the quest window.</summary>
public sealed class QuestWindowSignal : WindowSignal;
