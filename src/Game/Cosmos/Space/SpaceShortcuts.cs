namespace Quenvell.Game;

/// <summary>For the developer's menu: what takes a player hours in space.</summary>
internal sealed class SpaceShortcuts(StarburstRegionMediator regions, BlackHoleMediator blackHoles, BlackHoleUpgrades upgrades, SignalBus signalBus)
{
    /// <summary>Chooses the stars of a region as a player has to.</summary>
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

    /// <summary>The next region that has none gets its black hole.</summary>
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

    /// <summary>The newest black hole grows by a step.</summary>
    public void Grow()
    {
        if (blackHoles.GetDataFromSave() is [.., var newest]) upgrades.Grow(newest);
    }
}
