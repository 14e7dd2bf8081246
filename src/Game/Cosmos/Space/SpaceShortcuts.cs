namespace Quenvell.Game;

/// <summary>For the developer's menu: what takes a player hours in space.</summary>
internal sealed class SpaceShortcuts(StarburstRegionManager regions, BlackHoleMediator blackHoles, SignalBus signalBus)
{
    /// <summary>The next region that has none gets its black hole.</summary>
    public void MakeBlackHole()
    {
        if (regions.GetDataFromSave().FirstOrDefault(region => blackHoles.GetDataFromSave(region.UID) is null) is not { } found) return;
        var isFirst = found.Area == 0;
        signalBus.Fire(new StarburstRegionConfigurationCompleteSignal
        {
            UID = found.UID,
            StarburstRegionType = isFirst ? StructureTypeEnum.StarburstRegionPopulationIII : StructureTypeEnum.StarburstRegionPopulationIIBlueStraggler,
            StarType = isFirst ? StructureTypeEnum.StarPopulationIII : StructureTypeEnum.StarPopulationIIBlueStraggler,
        });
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

    /// <summary>The newest black hole grows by a step, and its region begins once it can't grow any more.</summary>
    public void Grow()
    {
        if (blackHoles.GetDataFromSave() is not [.., var newest]) return;
        var isFirst = regions.GetDataFromSave(newest.UID) is { Area: 0 };
        signalBus.Fire(new UpgradeBlackHoleSignal { UID = newest.UID, IsTwoStepUpgrade = isFirst });
        if (!isFirst || newest.BlackHoleState == BlackHoleStateEnum.CentralBlackHole) signalBus.Fire(new CreateStarburstRegionSignal { UID = newest.UID });
    }
}
