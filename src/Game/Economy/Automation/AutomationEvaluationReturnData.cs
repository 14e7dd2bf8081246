namespace Quenvell.Data;

/// <summary>What a producer yields and uses up over a span of time.</summary>
public interface IAutomationEvaluationReturnData
{
    Dictionary<ResourceTypeEnum, int> ProductionResources { get; set; }

    Dictionary<ResourceTypeEnum, int> RequiredResources { get; set; }
}

/// <summary>What a producer with a saved record yields and uses up.</summary>
public abstract class AutomationEvaluationReturnData<TProducer> : IAutomationEvaluationReturnData where TProducer : class
{
    public TProducer? OfflineReference { get; set; }

    public Dictionary<ResourceTypeEnum, int> ProductionResources { get; set; } = [];

    public Dictionary<ResourceTypeEnum, int> RequiredResources { get; set; } = [];
}

/// <summary>What a civilization yields and uses up.</summary>
public sealed class AutomationCivilizationEvaluationReturnData : AutomationEvaluationReturnData<CivilizationData>;

/// <summary>What a planet yields and uses up.</summary>
public sealed class AutomationPlanetEvaluationReturnData : AutomationEvaluationReturnData<PlanetData>;

/// <summary>What a starburst region yields and uses up.</summary>
public sealed class AutomationStarburstRegionEvaluationReturnData : AutomationEvaluationReturnData<StarburstRegionData>;

/// <summary>What a gravity field yields. It uses up nothing.</summary>
public sealed class AutomationGravityFieldEvaluationReturnData
{
    public HotSpotData? OfflineReference { get; set; }

    public Dictionary<ResourceTypeEnum, int> ProductionResources { get; set; } = [];
}
