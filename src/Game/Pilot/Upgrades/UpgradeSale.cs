namespace Quenvell.Game;

/// <summary>Sells levels of upgrades. Whatever a button shows, nobody gets a level that they can't pay.</summary>
public sealed class UpgradeSale(ResourcesMediator resources, SignalBus signalBus)
{
    /// <param name="levels">The upgrade.</param>
    /// <param name="level">The level that the player has.</param>
    /// <param name="quarkCost">The price of the next one, which for some upgrades depends on the place.</param>
    public bool CanBuy(IUpgradeLevels levels, int level, int quarkCost) =>
        levels.CanAdvance(level)
        && resources.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Quark, quarkCost)
        && resources.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, levels.TachyonCostAfter(level));

    /// <summary>Takes the price of the next level, unless the player can't pay it. The level itself is the caller's to raise.</summary>
    public bool TryPay(IUpgradeLevels levels, int level, int quarkCost)
    {
        if (!CanBuy(levels, level, quarkCost)) return false;
        Charge(ResourceTypeEnum.Quark, quarkCost);
        if (levels.TachyonCostAfter(level) > 0) Charge(ResourceTypeEnum.Tachyon, levels.TachyonCostAfter(level));
        return true;
    }

    private void Charge(ResourceTypeEnum resource, int cost) => signalBus.Fire(new ResourceSignal
    {
        ResourceOperationType = ResourceOperationTypeEnum.Add,
        ResourceType = resource,
        Value = -cost,
    });
}
