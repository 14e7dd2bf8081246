namespace Quenvell.Game;

/// <summary>Where the player gets the tachyons that his next number or equation costs: from a people whose order he can deliver.</summary>
public sealed class TachyonPlaces(EntropyManager numbers, EquationManager equations, CivilizationManager civilizations, ResourcesMediator wallet)
{
    public MissionPlace? FindForNumber() => Find(numbers.NextCost);

    public MissionPlace? FindForEquation() => Find(equations.NextCost);

    /// <summary>Null while he has enough of them, or nothing for which a people pays some.</summary>
    private MissionPlace? Find(Dictionary<ResourceTypeEnum, double> cost) =>
        wallet.CheckIfPlayerHasRequiredResource(ResourceTypeEnum.Tachyon, cost.GetValueOrDefault(ResourceTypeEnum.Tachyon))
        || !civilizations.GetDataFromSave().Exists(people => civilizations.AwaitsDelivery(people, ResourceTypeEnum.Tachyon))
            ? null
            : new MissionPlace(LayerTypeEnum.Space, default, ResourceTypeEnum.Tachyon);
}
