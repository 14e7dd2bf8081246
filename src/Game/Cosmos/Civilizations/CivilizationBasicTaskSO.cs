namespace Quenvell.Data;

/// <summary>Something that a civilization asks for.</summary>
public sealed class CivilizationBasicTaskSO : IConfigurationAsset
{
    /// <summary>What is to be done.</summary>
    public CivilizationBasicTaskTypeEnum CivilizationBasicTaskType { get; set; }

    /// <summary>What the player reads first.</summary>
    public string Title { get; set; } = "";

    /// <summary>What the player reads then.</summary>
    public string Description { get; set; } = "";

    /// <summary>What they say once they have it.</summary>
    public string Thanks { get; set; } = "";

    /// <summary>What is to be delivered.</summary>
    public ResourceTypeEnum DeliveryResourceType { get; set; }

    /// <summary>How much of it.</summary>
    public int Value { get; set; }

    /// <summary>Seconds until it is asked for again.</summary>
    public double Time { get; set; }

    /// <summary>What it pays.</summary>
    public ResourceTypeEnum RewardType { get; set; } = ResourceTypeEnum.Tachyon;

    /// <summary>How much it pays.</summary>
    public int RewardValue { get; set; }
}
