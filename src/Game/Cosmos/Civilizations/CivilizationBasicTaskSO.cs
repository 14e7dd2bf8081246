namespace Quenvell.Data;

/// <summary>Something that a civilization asks for.</summary>
public sealed class CivilizationBasicTaskSO : CivilizationWish
{
    /// <summary>What is to be done.</summary>
    public CivilizationBasicTaskTypeEnum CivilizationBasicTaskType { get; set; }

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

    /// <summary>Other words for the times that it is asked for again.</summary>
    public List<CivilizationWish> Again { get; set; } = [];

    /// <param name="times">How often they have had it.</param>
    public CivilizationWish WordsAfter(int times) => times % (Again.Count + 1) is > 0 and var again ? Again[again - 1] : this;
}
