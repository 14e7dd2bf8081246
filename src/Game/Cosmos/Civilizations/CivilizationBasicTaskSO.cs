namespace Quenvell.Data;

/// <summary>Something that a civilization asks for.</summary>
public sealed class CivilizationBasicTaskSO : CivilizationWish
{
    private CivilizationBasicTaskSO[]? _turns;

    /// <summary>What is to be done.</summary>
    public CivilizationBasicTaskTypeEnum CivilizationBasicTaskType { get; set; }

    /// <summary>What is to be delivered.</summary>
    public ResourceTypeEnum DeliveryResourceType { get; set; }

    /// <summary>Seconds until it is asked for again.</summary>
    public double Time { get; set; }

    /// <summary>What it pays.</summary>
    public ResourceTypeEnum RewardType { get; set; } = ResourceTypeEnum.Tachyon;

    /// <summary>The times that it is asked for again, each with a story of its own. Amounts that one of them names hold for all later ones.</summary>
    public List<CivilizationWish> Again { get; set; } = [];

    /// <summary>What it is by then. After the last of its stories they begin anew, with the last amounts.</summary>
    /// <param name="times">How often they have had it.</param>
    public CivilizationBasicTaskSO After(int times)
    {
        _turns ??= FindTurns();
        var stories = Again.Count + 1;
        return _turns[times < stories ? times : stories + times % stories];
    }

    private CivilizationBasicTaskSO[] FindTurns()
    {
        var first = new List<CivilizationBasicTaskSO> { this };
        foreach (var wish in Again)
            first.Add(With(wish, wish.Value > 0 ? wish.Value : first[^1].Value, wish.RewardValue > 0 ? wish.RewardValue : first[^1].RewardValue));
        return [.. first, .. first.Select(wish => With(wish, first[^1].Value, first[^1].RewardValue))];
    }

    private CivilizationBasicTaskSO With(CivilizationWish story, int value, int rewardValue) => new()
    {
        Title = story.Title, Description = story.Description, Thanks = story.Thanks, Value = value, RewardValue = rewardValue,
        CivilizationBasicTaskType = CivilizationBasicTaskType, DeliveryResourceType = DeliveryResourceType, Time = Time, RewardType = RewardType,
    };
}
