using System.Globalization;

namespace Quenvell.Game;

/// <summary>Finds out which wishes are worth granting, so that the player isn't tempted to grant others.</summary>
public sealed class GoodTrades(CivilizationManager towns, TownWishes wishes, TownStages stages, ResourcesMediator wallet, QuestManager quests)
{
    /// <summary>
    /// Deliveries that the player doesn't choose one by one may take one in this many of what they own. In the town that they visit, this holds only for great
    /// wishes and for particles, since these pay for nearly everything.
    /// </summary>
    internal const int OwnedForOne = 3;

    /// <summary>Whether a mission counts deliveries, so that each one helps.</summary>
    public bool AreCounted => quests.Counts(MissionTypeEnum.CivilizationTask);

    /// <summary>
    /// Whether the player can spare the goods, and a mission asks for deliveries or for the reward, the reward is rare, or the player gains relatively more
    /// than they give.
    /// </summary>
    /// <inheritdoc cref="TellDoubt"/>
    public bool IsOne(CivilizationBasicTaskSO order, ResourceTypeEnum sought = ResourceTypeEnum.None, CivilizationData? town = null) =>
        wishes.CanSpare(order) && TellDoubt(order, sought, town).Length == 0;

    /// <summary>Says why a wish isn't worth granting although the player has the goods. Empty if it is.</summary>
    /// <param name="sought">The resource for which the player has come.</param>
    /// <param name="town">
    /// The town with the wish. Every wish counts if the player can bring the town to its next stage now. After the last quest, every wish also counts that
    /// brings a people closer to its first metropolis.
    /// </param>
    public string TellDoubt(CivilizationBasicTaskSO order, ResourceTypeEnum sought, CivilizationData? town)
    {
        var goods = order.DeliveryResourceType;
        var part = order.Value / wallet.ReturnResourceValue(goods);
        if ((order.IsGreat || IsPrecious(goods)) && part * OwnedForOne > 1)
            return string.Create(CultureInfo.InvariantCulture, $"That is {part * 100:0}% of your {ResourceTexts.NameOf(goods, 2)}");
        return PaysWell(order, sought, town) ? "" : "They pay little for it";
    }

    /// <summary>Like <see cref="IsOne"/>, even if the wish takes a large part of what the player owns.</summary>
    /// <inheritdoc cref="TellDoubt"/>
    public bool PaysWell(CivilizationBasicTaskSO order, ResourceTypeEnum sought, CivilizationData? town) =>
        PaysWell(order, sought) || (town is not null && IsWorthGrowing(town));

    /// <summary>Whether the town has a wish that the player can grant and that pays well, so that a visit is worth it.</summary>
    public bool IsAnyIn(CivilizationData town)
    {
        var canGrant = false;
        for (var index = 0; wishes.Get(town, index) is { } wish; index++)
        {
            if (TownWishes.IsGranted(town, index) || !wishes.CanSpare(wish)) continue;
            if (PaysWell(wish, ResourceTypeEnum.None)) return true;
            canGrant = true;
        }

        return canGrant && IsWorthGrowing(town);
    }

    /// <summary>Whether the town has a wish that completes its stage, or that pays well and takes no large part of what the player owns.</summary>
    public bool IsCheapIn(CivilizationData town) =>
        stages.Rises(town, deliveries: 1) ? wishes.CanGrant(town) : wishes.FindOpen(town).Any(wish => IsOne(wish));

    /// <summary>
    /// Returns the wishes of all towns that pay well, without spending anything twice. Towns that would reach a new stage come first, then those whose people
    /// has no metropolis, then larger towns, then those that pay the most tachyons.
    /// </summary>
    public IReadOnlyList<(CivilizationData Town, List<CivilizationBasicTaskSO> Wishes)> FindTogether()
    {
        var given = new Dictionary<ResourceTypeEnum, int>();
        var waiting =
            from town in towns.GetDataFromSave()
            let good = wishes.FindOpen(town).Where(wish => wishes.CanSpare(wish) && PaysWell(wish, ResourceTypeEnum.None, town)).ToList()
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

    /// <summary>Whether the player pays for nearly everything with the resource.</summary>
    internal bool IsPrecious(ResourceTypeEnum resource) => wallet.GetResourceDetails(resource)?.ResourceGroupType == ResourceGroupTypeEnum.Hadrons;

    /// <summary>Whether the wish pays well in any town.</summary>
    private bool PaysWell(CivilizationBasicTaskSO order, ResourceTypeEnum sought) =>
        AreCounted || Helps(order, sought) || order.RewardType == WantedPay.Best.Resource
        || order.Value / wallet.ReturnResourceValue(order.DeliveryResourceType) * wallet.ReturnResourceValue(order.RewardType) <= order.RewardValue;

    /// <summary>Whether every wish of the town is worth granting because the town grows.</summary>
    private bool IsWorthGrowing(CivilizationData town) =>
        (quests.IsStoryTold && !stages.HasMetropolis(town.CivilizationType)) || wishes.CanRise(town);
}
