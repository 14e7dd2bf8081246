namespace Quenvell.Game;

/// <summary>Knows which wishes the player does well to grant, so that nothing tempts him into the others.</summary>
public sealed class GoodTrades(TownWishes wishes, ResourcesMediator wallet, QuestManager quests)
{
    /// <summary>
    /// He can spare it, and a mission asks for deliveries or for the pay, or the pay is something rare, or it adds more to what he has of one thing than
    /// it takes from the other.
    /// </summary>
    /// <param name="order">What somebody wishes for.</param>
    /// <param name="sought">What the player has come for.</param>
    public bool IsOne(CivilizationBasicTaskSO order, ResourceTypeEnum sought = ResourceTypeEnum.None)
    {
        if (!wishes.CanSpare(order)) return false;
        return quests.Counts(MissionTypeEnum.CivilizationTask) || Helps(order, sought) || order.RewardType == WantedPay.Best.Resource
            || order.Value * wallet.ReturnResourceValue(order.RewardType) <= order.RewardValue * wallet.ReturnResourceValue(order.DeliveryResourceType);
    }

    /// <summary>It pays with what the player has come for, or lacks for a mission.</summary>
    public bool Helps(CivilizationBasicTaskSO order, ResourceTypeEnum sought) => order.RewardType == sought || wishes.PaysWhatIsMissing(order);
}
