namespace Quenvell.Game;

/// <summary>Finds out for which wishes the player should visit a town.</summary>
public sealed class GoodTrades(
    CivilizationManager towns, TownWishes wishes, WishRivals rivals, TownStages stages, ResourcesMediator wallet, QuestManager quests)
{
    /// <summary>With fewer towns, the player would have to wait long for another wish.</summary>
    private const int ManyTowns = 3;

    /// <summary>Whether the town has a wish that the player can grant and that pays well, so that a visit is worth it.</summary>
    public bool IsAnyIn(CivilizationData town)
    {
        var canGrant = false;
        for (var index = 0; wishes.Get(town, index) is { } wish; index++)
        {
            if (TownWishes.IsGranted(town, index) || !wishes.CanSpare(wish) || rivals.IsOutdone(town, wish)) continue;
            if (PaysWell(wish)) return true;
            canGrant = true;
        }

        return canGrant && IsWorthGrowing(town);
    }

    /// <summary>
    /// Whether the player should be led to the town for a wish. After the story they aren't led back to wishes that they have just left open.
    /// </summary>
    public bool IsCallFrom(CivilizationData town) => IsAnyIn(town) && !(quests.IsStoryTold && wishes.IsPassedOver(town));

    /// <summary>Whether the town has a wish that completes its stage, or that takes no large part of what the player owns.</summary>
    public bool IsCheapIn(CivilizationData town) =>
        stages.Rises(town, deliveries: 1) ? wishes.CanGrant(town) : wishes.FindOpen(town).Any(wishes.LeavesPlenty);

    /// <summary>
    /// Returns the wishes of all towns that pay well, without spending anything twice. Towns that would reach a new stage come first, then those whose people
    /// has no metropolis, then larger towns, then those that pay the most tachyons.
    /// </summary>
    public IReadOnlyList<(CivilizationData Town, List<CivilizationBasicTaskSO> Wishes)> FindTogether()
    {
        var given = new Dictionary<ResourceTypeEnum, int>();
        var waiting =
            from town in towns.GetDataFromSave()
            let good = wishes.FindOpen(town)
                .Where(wish => wishes.CanSpare(wish) && (PaysWell(wish) || IsWorthGrowing(town)) && !rivals.IsOutdone(town, wish)).ToList()
            where good.Count > 0
            orderby
                wishes.CanRise(town) descending,
                stages.HasMetropolis(town.CivilizationType),
                stages.GrowthOf(town) descending,
                good.Max(static wish => wish.RewardType == WantedPay.Best.Resource ? wish.RewardValue : 0) descending
            let payable = wishes.FindPayable(good.OrderBy(static wish => wish.Value).Index(), given)
            select (Town: town, Wishes: payable.Select(static choice => choice.Wish).ToList());
        return [.. waiting.Where(static town => town.Wishes.Count > 0)];
    }

    /// <summary>Whether the reward is what the player has come for, or what they lack for a mission.</summary>
    public bool Helps(CivilizationBasicTaskSO order, ResourceTypeEnum sought) => order.RewardType == sought || wishes.PaysWhatIsMissing(order);

    /// <summary>
    /// Whether a mission asks for the reward or for deliveries that don't take too much, the reward is rare, or the player gains relatively more than they
    /// give.
    /// </summary>
    internal bool PaysWell(CivilizationBasicTaskSO order) =>
        (quests.Counts(MissionTypeEnum.CivilizationTask) && (towns.GetDataFromSave().Count < ManyTowns || wishes.LeavesPlenty(order)))
        || wishes.PaysWhatIsMissing(order)
        || order.RewardType == WantedPay.Best.Resource
        || order.Value / wallet.ReturnResourceValue(order.DeliveryResourceType) * wallet.ReturnResourceValue(order.RewardType) <= order.RewardValue;

    /// <summary>Whether every wish of the town is worth granting because the town grows.</summary>
    internal bool IsWorthGrowing(CivilizationData town) =>
        (quests.IsStoryTold && !stages.HasMetropolis(town.CivilizationType)) || wishes.CanRise(town);
}
