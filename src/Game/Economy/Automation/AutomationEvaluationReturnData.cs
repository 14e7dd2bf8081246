namespace Quenvell.Data;

/// <summary>What a producer yields and uses up over a span of time.</summary>
public interface IAutomationEvaluationReturnData
{
    Dictionary<ResourceTypeEnum, int> ProductionResources { get; }

    Dictionary<ResourceTypeEnum, int> RequiredResources { get; }
}

/// <summary>What something that works in cycles yields and uses up over a span of time.</summary>
/// <param name="OfflineReference">The producer as it works now.</param>
public sealed record AutomationProducerEvaluationReturnData(
    ProductionCycle OfflineReference, Dictionary<ResourceTypeEnum, int> ProductionResources, Dictionary<ResourceTypeEnum, int> RequiredResources)
    : IAutomationEvaluationReturnData;

/// <summary>What a graviton yields, and its field uses up, over a span of time.</summary>
public sealed class AutomationGravitonEvaluationReturnData : IAutomationEvaluationReturnData
{
    public GravitonData? OfflineReference { get; set; }

    /// <summary>What the graviton gathers.</summary>
    public Dictionary<ResourceTypeEnum, int> ProductionResources { get; set; } = [];

    /// <summary>What its field uses up.</summary>
    public Dictionary<ResourceTypeEnum, int> RequiredResources { get; set; } = [];

    /// <summary>In so many cycles, each time so much.</summary>
    public (int Count, int Size) Packets { get; init; }

    /// <summary>What it gathers in each cycle, for the cosmic string.</summary>
    public int[] ResourcesInPackets => [.. Enumerable.Repeat(Packets.Size, Packets.Count)];

    /// <summary>How many full storages its gluon field uses up.</summary>
    public int FullInventoriesCost { get; set; }

    /// <summary>Seconds on the way home.</summary>
    public float ConveyorTravelTime { get; set; } = float.Epsilon;
}

/// <summary>What everything that works by itself yields over a span of time. By the UIDs of those who yield it.</summary>
public sealed class AutomationIncomeEvaluationReturnData
{
    /// <summary>Seconds that count: nobody works longer than the player's upgrade allows.</summary>
    public double TotalEvaluatedTime { get; init; }

    /// <summary>The most that could count.</summary>
    public double MaximumEvaluatedTime { get; init; }

    public Dictionary<string, AutomationGravitonEvaluationReturnData> EvaluatedGravitons { get; } = [];

    public OrderedDictionary<IProducers, Dictionary<string, AutomationProducerEvaluationReturnData>> EvaluatedProducers { get; } = [];
}
