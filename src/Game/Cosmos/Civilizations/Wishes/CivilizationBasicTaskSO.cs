namespace Quenvell.Data;

/// <summary>A wish of a civilization. The player grants it with a delivery.</summary>
public sealed class CivilizationBasicTaskSO : CivilizationWish
{
    private CivilizationBasicTaskSO[]? _turns;

    public CivilizationBasicTaskTypeEnum CivilizationBasicTaskType { get; set; }

    public ResourceTypeEnum DeliveryResourceType { get; set; }

    /// <summary>Seconds between a delivery and the return of the wish.</summary>
    public double Time { get; set; }

    public ResourceTypeEnum RewardType { get; set; } = ResourceTypeEnum.Tachyon;

    /// <summary>Index of the stage from which on a town has this wish. Such wishes are the last of their list.</summary>
    public int Stage { get; set; }

    /// <summary>Whether only a large town has this wish. It takes much and pays well.</summary>
    public bool IsGreat => Stage > 0;

    /// <summary>
    /// Later versions of the wish, each with its own story. The amounts of a version also hold for those after it, unless they set their own.
    /// </summary>
    public List<CivilizationWish> Again { get; set; } = [];

    /// <summary>Whether the player has granted a wish with this story before.</summary>
    public bool IsRetold { get; private init; }

    /// <summary>Returns the wish as it is after this many deliveries. After the last version, the stories begin again with the last amounts.</summary>
    /// <param name="isLarge">Whether the wish has the last amounts from the beginning.</param>
    public CivilizationBasicTaskSO After(int times, bool isLarge)
    {
        _turns ??= FindTurns();
        var stories = Again.Count + 1;
        return _turns[times >= stories ? stories + times % stories : isLarge ? 2 * stories + times : times];
    }

    private CivilizationBasicTaskSO[] FindTurns()
    {
        var first = new List<CivilizationBasicTaskSO> { this };
        foreach (var wish in Again)
            first.Add(With(wish, wish.Value > 0 ? wish.Value : first[^1].Value, wish.RewardValue > 0 ? wish.RewardValue : first[^1].RewardValue));
        return [.. first, .. AsLast(isRetold: true), .. AsLast(isRetold: false)];

        IEnumerable<CivilizationBasicTaskSO> AsLast(bool isRetold) => first.Select(wish => With(wish, first[^1].Value, first[^1].RewardValue, isRetold));
    }

    private CivilizationBasicTaskSO With(CivilizationWish story, int value, int rewardValue, bool isRetold = false) => new()
    {
        Title = story.Title, Description = story.Description, Thanks = story.Thanks, Value = value, RewardValue = rewardValue,
        CivilizationBasicTaskType = CivilizationBasicTaskType, DeliveryResourceType = DeliveryResourceType, Time = Time, RewardType = RewardType,
        Stage = Stage, IsRetold = isRetold,
    };
}
