namespace Quenvell.Data;

/// <summary>What a producer yields and uses up over a span of time.</summary>
public interface IAutomationEvaluationReturnData
{
    Dictionary<ResourceTypeEnum, int> ProductionResources { get; }

    Dictionary<ResourceTypeEnum, int> RequiredResources { get; }
}

/// <summary>What a producer that works in cycles yields and uses up over a span of time.</summary>
/// <param name="OfflineReference">The producer in its present state.</param>
public sealed record AutomationProducerEvaluationReturnData(
    ProductionCycle OfflineReference, Dictionary<ResourceTypeEnum, int> ProductionResources, Dictionary<ResourceTypeEnum, int> RequiredResources)
    : IAutomationEvaluationReturnData;

/// <summary>What a graviton yields, and its field uses up, over a span of time.</summary>
public sealed class AutomationGravitonEvaluationReturnData : IAutomationEvaluationReturnData
{
    public GravitonData? OfflineReference { get; set; }

    public Dictionary<ResourceTypeEnum, int> ProductionResources { get; set; } = [];

    /// <summary>What the graviton's field uses up.</summary>
    public Dictionary<ResourceTypeEnum, int> RequiredResources { get; set; } = [];
}

/// <summary>What everything that works by itself yields over a span of time, by the UID of the producer.</summary>
public sealed class AutomationIncomeEvaluationReturnData
{
    /// <summary>The seconds that count. Producers work no longer than the player's upgrade allows.</summary>
    public double TotalEvaluatedTime { get; init; }

    /// <summary>The most seconds that could count.</summary>
    public double MaximumEvaluatedTime { get; init; }

    public Dictionary<string, AutomationGravitonEvaluationReturnData> EvaluatedGravitons { get; } = [];

    public OrderedDictionary<IProducers, Dictionary<string, AutomationProducerEvaluationReturnData>> EvaluatedProducers { get; } = [];
}
