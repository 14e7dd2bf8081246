namespace Quenvell.Game;

/// <summary>
/// Finds where the player gets tachyons for the next number or equation. They deliver what a people wants for tachyons, or first make it in a machine.
/// Otherwise they wait for new wishes.
/// </summary>
public sealed class TachyonPlaces(
    EntropyManager entropy, EquationManager equations, CivilizationManager civilizations, TownWishes wishes, ReturningWishes returning, MachinePlaces machines,
    SiteSupplies supplies, ResourcesMediator wallet)
{
    private const ResourceTypeEnum Tachyon = ResourceTypeEnum.Tachyon;

    public MissionPlace? FindForNumber() => Find(entropy.NextCost) ?? supplies.FindSale(StructureTypeEnum.EntropyStructure, entropy.NextCost);

    public MissionPlace? FindForEquation() => Find(equations.NextCost) ?? supplies.FindSale(StructureTypeEnum.EquationStructure, equations.NextCost);

    /// <summary>Returns null if the player has enough tachyons or nobody pays any.</summary>
    private MissionPlace? Find(Dictionary<ResourceTypeEnum, double> cost)
    {
        var missing = cost.GetValueOrDefault(Tachyon) - wallet.ReturnResourceValue(Tachyon);
        if (missing <= 0) return null;
        var space = MissionPlace.Space;
        if (civilizations.GetDataFromSave().Exists(people => wishes.CanGrant(people, Tachyon)))
            return space with { Lack = Tachyon, Missing = missing };
        if (FindMaker() is { } maker) return maker;
        return returning.SecondsToPay(Tachyon, missing) is { } seconds
            ? space.After(new MissionWait(
                () => $"Tachyons in {TimeUtils.ToRoughTime(seconds)}", () => seconds, new Dictionary<ResourceTypeEnum, int> { [Tachyon] = (int)cost[Tachyon] }))
            : null;
    }

    /// <summary>Returns a machine for something that a people wants for tachyons, if possible a machine without other work.</summary>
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

    /// <summary>Whether the player can pay for the next step towards the product.</summary>
    private bool CanPayStep(ResourceTypeEnum product, double missing) =>
        machines.FindStep(product, (int)Math.Ceiling(missing)) is var (_, price) && wallet.CheckIfPlayerHasRequiredResources(price);
}
