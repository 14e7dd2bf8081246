namespace Quenvell.UI;

/// <summary>
/// Lets the player supply all other towns at once where a visit would show nothing new. The row stays in its place afterwards and tells what a town has said.
/// </summary>
public sealed class OtherTowns : WidgetComponent
{
    /// <summary>A single town can as well be visited.</summary>
    private const int LeastTowns = 2;

    /// <summary>The row has room for this many rewards. The smallest amounts come first, since these resources are rare.</summary>
    private const int MostRewards = 4;

    [Content] private readonly Button _claimButton = null!;

    [Service] private readonly GoodDeliveries _deliveries = null!;
    [Service] private readonly TownWishes _wishes = null!;
    [Service] private readonly CivilizationManager _civilizations = null!;

    private bool _isThanked;

    private TaskRow Row => Object.Get<TaskRow>()!;

    /// <param name="here">The town that the window shows.</param>
    public void Show(CivilizationData here)
    {
        if (_isThanked) return;
        var routine = _deliveries.FindRoutine(here);
        var towns = routine.DistinctBy(static delivery => delivery.Town).Count();
        Object.Active = towns >= LeastTowns;
        if (!Object.Active) return;
        var prices = routine.GroupBy(static delivery => delivery.Wish.DeliveryResourceType, static delivery => (double)delivery.Wish.Value)
            .Select(static price => ResourceTexts.Tell(price.Key, price.Sum())).ToList();
        Row.Show($"{routine.Count} small wishes elsewhere", "You won't miss the goods.", "people", 1, 1);
        Row.Details = $"<color=Gold>You give {StringUtils.ToEnumeration(prices, prices.Count)}.</color>";
        var rewards = routine.GroupBy(static delivery => delivery.Wish.RewardType, static delivery => (double)delivery.Wish.RewardValue)
            .Select(static pay => KeyValuePair.Create(pay.Key, pay.Sum()));
        Row.ShowRewards(new Dictionary<ResourceTypeEnum, double>(rewards.OrderBy(static pay => pay.Value).Take(MostRewards)), experience: 0);
        Row.SetState(GoalStateEnum.Ready, hasVideo: false);
        _claimButton.Find<Label>("Text").Text = $"Grant {routine.Count}";
        Row.Claimed = () => Deliver(routine);
    }

    protected override void Created() => _claimButton.Get<PressedByKeys>()!.Turn = KeyTurnEnum.Usual; // The wishes of this town come first.

    protected override void Disabled() => _isThanked = false;

    private void Deliver(List<RoutineDelivery> routine)
    {
        _isThanked = true;
        foreach (var (town, index, _) in routine) _wishes.Grant(town.UID, index);
        var (speaker, _, wish) = routine[^1];
        Row.Show($"The {_civilizations.NameOf(speaker).Split(' ')[^1]} say thanks", wish.Thanks, "people", 1, 1);
        Row.SetState(GoalStateEnum.Done, hasVideo: false);
    }
}
