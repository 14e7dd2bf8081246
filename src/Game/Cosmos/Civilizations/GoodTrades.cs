namespace Quenvell.Game;

/// <summary>Knows which wishes the player does well to grant, so that nothing tempts him into the others.</summary>
public sealed class GoodTrades(TownWishes wishes, TownStages stages, ResourcesMediator wallet, QuestManager quests)
{
    /// <summary>
    /// He can spare it, and a mission asks for deliveries or for the pay, or the pay is something rare, or it adds more to what he has of one thing than
    /// it takes from the other.
    /// </summary>
    /// <param name="order">What somebody wishes for.</param>
    /// <param name="sought">What the player has come for.</param>
    /// <param name="town">Who wishes for it. Once the story is told each wish counts that leads a people to its metropolis.</param>
    public bool IsOne(CivilizationBasicTaskSO order, ResourceTypeEnum sought = ResourceTypeEnum.None, CivilizationData? town = null)
    {
        if (!wishes.CanSpare(order)) return false;
        if (town is not null && quests.IsStoryTold && !stages.HasMetropolis(town.CivilizationType)) return true;
        return quests.Counts(MissionTypeEnum.CivilizationTask) || Helps(order, sought) || order.RewardType == WantedPay.Best.Resource
            || order.Value * wallet.ReturnResourceValue(order.RewardType) <= order.RewardValue * wallet.ReturnResourceValue(order.DeliveryResourceType);
    }

    /// <summary>It pays with what the player has come for, or lacks for a mission.</summary>
    public bool Helps(CivilizationBasicTaskSO order, ResourceTypeEnum sought) => order.RewardType == sought || wishes.PaysWhatIsMissing(order);
}
