namespace Quenvell.Game;

/// <summary>
/// Where the player gets on with his next number or equation. What it costs in tachyons he gets from a people whose order he can deliver, or first what one of
/// them wants from a machine. Else he waits until they ask again.
/// </summary>
public sealed class TachyonPlaces(
    EntropyManager numbers, EquationManager equations, CivilizationManager civilizations, TownWishes wishes, MachinePlaces machines,
    SiteSupplies supplies, ResourcesMediator wallet)
{
    private const ResourceTypeEnum Tachyon = ResourceTypeEnum.Tachyon;

    public MissionPlace? FindForNumber() => Find(numbers.NextCost) ?? supplies.FindSale(StructureTypeEnum.EntropyStructure, numbers.NextCost);

    public MissionPlace? FindForEquation() => Find(equations.NextCost) ?? supplies.FindSale(StructureTypeEnum.EquationStructure, equations.NextCost);

    /// <summary>Null while he has enough of them, or nobody pays any.</summary>
    private MissionPlace? Find(Dictionary<ResourceTypeEnum, double> cost)
    {
        var missing = cost.GetValueOrDefault(Tachyon) - wallet.ReturnResourceValue(Tachyon);
        if (missing <= 0) return null;
        var space = new MissionPlace(LayerTypeEnum.Space, default);
        if (civilizations.GetDataFromSave().Exists(people => wishes.CanGrant(people, Tachyon)))
            return space with { Lack = Tachyon, Missing = missing };
        if (FindMaker() is { } maker) return maker;
        return wishes.SecondsToPay(Tachyon, missing) is { } seconds
            ? space.After(new MissionWait(
                () => $"Tachyons in {TimeUtils.ToRoughTime(seconds)}", () => seconds, new Dictionary<ResourceTypeEnum, int> { [Tachyon] = (int)cost[Tachyon] }))
            : null;
    }

    /// <summary>The machine for what somebody wants who pays with tachyons, if possible one that has no other work.</summary>
    private MissionPlace? FindMaker()
    {
        MissionPlace? busy = null;
        foreach (var order in civilizations.GetDataFromSave().SelectMany(wishes.FindOpen))
        {
            var missing = order.Value - wallet.ReturnResourceValue(order.DeliveryResourceType);
            if (order.RewardType != Tachyon || missing <= 0 || machines.FindSource(order.DeliveryResourceType) is not { } machine) continue;
            if (machine.MustWait) busy ??= machine;
            else if (CanPayStep(order.DeliveryResourceType, missing)) return machine with { Lack = order.DeliveryResourceType, Missing = missing };
        }

        return busy;
    }

    /// <summary>The player has what the next step towards it takes.</summary>
    private bool CanPayStep(ResourceTypeEnum product, double missing) =>
        machines.FindStep(product, (int)Math.Ceiling(missing)) is var (_, price) && wallet.CheckIfPlayerHasRequiredResources(price);
}
