namespace Quenvell.Game;

/// <summary>Actions in the developer's menu for what takes a player hours in space.</summary>
internal sealed class SpaceShortcuts(StarburstRegionMediator regions, BlackHoleMediator blackHoles, BlackHoleUpgrades growth, SignalBus signalBus)
{
    /// <summary>Chooses the type of a region in place of the player.</summary>
    public void SetUp(StarburstRegionData region)
    {
        var isFirst = region.Area == 0;
        signalBus.Fire(new StarburstRegionConfigurationCompleteSignal
        {
            UID = region.UID,
            StarburstRegionType = isFirst ? StructureTypeEnum.StarburstRegionPopulationIII : StructureTypeEnum.StarburstRegionPopulationIIBlueStraggler,
            StarType = isFirst ? StructureTypeEnum.StarPopulationIII : StructureTypeEnum.StarPopulationIIBlueStraggler,
        });
    }

    /// <summary>Adds a black hole to the next region that has none.</summary>
    public void MakeBlackHole()
    {
        if (regions.GetDataFromSave().FirstOrDefault(region => blackHoles.GetDataFromSave(region.UID) is null) is not { } found) return;
        SetUp(found);
        signalBus.Fire(new StructureCreationSignal
        {
            UID = found.UID,
            ParentUID = found.ParentUID,
            StructureGroupType = StructureGroupTypeEnum.SuperNovaRemnant,
            StructureType = StructureTypeEnum.BlackHole,
            WorldPosition = found.WorldPosition,
            IsBuilt = true,
        });
    }

    /// <summary>Makes the newest black hole grow by one step.</summary>
    public void Grow()
    {
        if (blackHoles.GetDataFromSave() is [.., var newest]) growth.Grow(newest);
    }
}
