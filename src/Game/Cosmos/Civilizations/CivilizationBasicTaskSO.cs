namespace Quenvell.Data;

/// <summary>A wish of a civilization. The player grants it with a delivery.</summary>
public sealed class CivilizationBasicTaskSO : IConfigurationAsset
{
    public string Title { get; set; } = "";

    public string Description { get; set; } = "";

    public ResourceTypeEnum DeliveryResourceType { get; set; }

    public int Value { get; set; }

    /// <summary>Seconds between a delivery and the return of the wish.</summary>
    public double Time { get; set; }

    public ResourceTypeEnum RewardType { get; set; } = ResourceTypeEnum.Tachyon;

    public int RewardValue { get; set; }
}
