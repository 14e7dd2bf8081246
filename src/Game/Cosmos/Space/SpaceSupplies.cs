namespace Quenvell.Game;

/// <summary>Leads the player to space for missions about it, or first to what he lacks for the next step there and can gather elsewhere.</summary>
public sealed class SpaceSupplies(
    SpaceGoals goals, StarSites sites, SupernovaRemnants remnants, BlackHoleMediator blackHoles, BlackHoleUpgrades growth, FieldPlaces fields,
    ResourcesMediator wallet)
{
    public MissionPlace FindWork(MissionTypeEnum mission)
    {
        foreach (var (resource, amount) in FindPrice(goals.FindStep(mission)))
        {
            if (wallet.ReturnResourceValue(resource) < amount && fields.FindSource(resource) is { } source)
                return source.Lack == ResourceTypeEnum.None ? source with { Lack = resource } : source;
        }

        return new MissionPlace(LayerTypeEnum.Space, default);
    }

    public bool IsStar(StructureTypeEnum structure) => sites.IsStar(structure);

    /// <summary>Nothing while there is still something to gather, which costs nothing.</summary>
    private Dictionary<ResourceTypeEnum, double> FindPrice(SpaceGoalEnum step) => step switch
    {
        SpaceGoalEnum.HungrySite => CollectionUtils.ToAmounts(sites.FindLeastMissing()),
        SpaceGoalEnum.BlackHole when blackHoles.GetDataFromSave().Find(growth.HasEnoughStars) is { } grown => growth.GetPrice(grown),
        SpaceGoalEnum.RegionCore when goals.AreBare(step) => CollectionUtils.ToAmounts(remnants.GetPrice(StructureTypeEnum.BlackHole)),
        SpaceGoalEnum.StarCore when goals.AreBare(step) && !wallet.CheckIfPlayerHasRequiredResources(remnants.GetPrice(StructureTypeEnum.WhiteDwarf)) =>
            CollectionUtils.ToAmounts(remnants.GetPrice(StructureTypeEnum.NeutronStar)),
        _ => [],
    };
}
