namespace Quenvell.Game;

/// <summary>Finds out which wishes are worth granting, so that the player isn't tempted to grant others.</summary>
public sealed class GoodTrades(TownWishes wishes, TownStages stages, ResourcesMediator wallet, QuestManager quests)
{
    /// <summary>
    /// A delivery that the player doesn't choose by itself may take one in this many of what they own. For quarks this holds in every town, since they pay for
    /// nearly everything.
    /// </summary>
    internal const int OwnedForOne = 3;

    /// <summary>
    /// Whether the player can spare the goods, and a mission asks for deliveries or for the reward, the reward is rare, or the player gains relatively more
    /// than they give.
    /// </summary>
    /// <param name="sought">The resource for which the player has come.</param>
    /// <param name="town">
    /// The town with the wish. Every wish counts if the player can bring the town to its next stage now. After the last quest, every wish also counts that
    /// brings a people closer to its first metropolis.
    /// </param>
    public bool IsOne(CivilizationBasicTaskSO order, ResourceTypeEnum sought = ResourceTypeEnum.None, CivilizationData? town = null)
    {
        if (!wishes.CanSpare(order) || IsDear(order)) return false;
        if (town is not null && (wishes.CanRise(town) || (quests.IsStoryTold && !stages.HasMetropolis(town.CivilizationType)))) return true;
        return quests.Counts(MissionTypeEnum.CivilizationTask) || Helps(order, sought) || order.RewardType == WantedPay.Best.Resource
            || order.Value * wallet.ReturnResourceValue(order.RewardType) <= order.RewardValue * wallet.ReturnResourceValue(order.DeliveryResourceType);
    }

    /// <summary>Whether the reward is what the player has come for, or what they lack for a mission.</summary>
    public bool Helps(CivilizationBasicTaskSO order, ResourceTypeEnum sought) => order.RewardType == sought || wishes.PaysWhatIsMissing(order);

    private bool IsDear(CivilizationBasicTaskSO order) =>
        order.DeliveryResourceType == ResourceTypeEnum.Quark && !wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Quark, order.Value * OwnedForOne);
}
