namespace Quenvell.Game;

/// <summary>Claims and pays a completed mission.</summary>
public sealed class MissionEndSignal
{
    public string MissionId = "";

    public string QuestId = "";

    public float Exp;

    public Dictionary<ResourceTypeEnum, int> Resource = [];
}

/// <summary>Raised when a mission has reached its goal.</summary>
public sealed class MissionCompleteSignal
{
    public MissionIDTypeEnum MissionIdType;
}

/// <summary>Raised when a mission was claimed and paid.</summary>
public sealed class MissionClaimSignal
{
    public MissionIDTypeEnum MissionIDType;
}

/// <summary>Raised when every mission of a quest is claimed.</summary>
public sealed class QuestCompletedSignal
{
    public QuestTypeEnum QuestType;
}

/// <summary>Claims the reward of a quest.</summary>
public sealed class QuestClaimedSignal
{
    public required QuestData QuestData;
}

/// <summary>Raised when a quest was claimed.</summary>
public sealed class QuestFinishSignal
{
    public QuestTypeEnum QuestType;
}

/// <summary>Has the open missions counted when the game scene starts.</summary>
public sealed class QuestInitializerSignal;

/// <summary>Has the open missions counted again.</summary>
public sealed class QuestProgressSignal;

/// <summary>Completes a quest, or all of them. For developers.</summary>
public sealed class DebugQuestCompleteSignal
{
    public QuestTypeEnum QuestTypeEnum;
}

/// <summary>Raised when a magnetic field has produced particles.</summary>
public sealed class ProduceQuestSignal
{
    public int Value;

    public LayerTypeEnum LayerType;
}

public sealed class GluonFieldFillSignal;

public sealed class QuestWindowSignal() : WindowSignal(WindowTypeEnum.QuestWindow);
