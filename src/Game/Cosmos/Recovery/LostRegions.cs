namespace Quenvell.Game;

/// <summary>Restores lost regions and black holes. A region, the star in its middle and the black hole that this star becomes share one id.</summary>
internal sealed class LostRegions(
    StarburstRegionManager regions, BlackHoleManager blackHoles, StructureManager structures, StarSites sites, StarMediator stars,
    GalaxyController galaxies, GalaxySectorController sector)
{
    public void Restore()
    {
        foreach (var (number, area) in sector.GetAreas(GalaxySectorData.FirstUID).Index())
        {
            if (FindAt(area.BlackHoleSpawnPoint) is not { } middle) continue;
            if (regions.GetDataFromSave(middle.UID) is null) RestoreRegion(number, area, middle);
            if (middle.StructureType == StructureTypeEnum.BlackHole && blackHoles.GetDataFromSave(middle.UID) is null) RestoreBlackHole(area, middle);
        }

        if (blackHoles.GetDataFromSave() is [var first, ..]) galaxies.SetCentre(first.UID);
        if (regions.GetDataFromSave().Exists(static region => region.IsFinished)) sector.NoteFirstRegion(GalaxySectorData.FirstUID);
    }

    private StructureData? FindAt(SpawnPointSO place) => structures.GetDataFromSave().Find(structure =>
        structure.WorldPosition == place.SpawnPoint && (structure.StructureType == StructureTypeEnum.BlackHole || sites.IsStar(structure.StructureType)));

    /// <summary>The restored region replaces the empty one, in which the player would have to choose a star again.</summary>
    private void RestoreRegion(int number, GalaxySectorElementSO area, StructureData middle)
    {
        if (regions.GetDataFromSave().Find(region => region.Area == number) is { } empty) regions.RemoveElementFromSave(empty.UID);
        var starType = stars.GetDataFromSave(middle.UID)?.StarType
            ?? (sites.IsStar(middle.StructureType) ? middle.StructureType
            : number == 0 ? StructureTypeEnum.StarPopulationIII
            : StructureTypeEnum.StarPopulationIIBlueStraggler);
        regions.AddElementToSave(new StarburstRegionData
        {
            UID = middle.UID,
            ParentUID = GalaxySectorData.FirstUID,
            StructureType = starType switch
            {
                StructureTypeEnum.StarPopulationIII => StructureTypeEnum.StarburstRegionPopulationIII,
                StructureTypeEnum.StarPopulationI => StructureTypeEnum.StarburstRegionPopulationI,
                _ => StructureTypeEnum.StarburstRegionPopulationIIBlueStraggler,
            },
            StarType = starType,
            WorldPosition = middle.WorldPosition,
            StarburstRegionState = blackHoles.GetDataFromSave(middle.UID)?.BlackHoleState >= area.LastBlackHoleState
                ? StarburstRegionStateEnum.Small
                : StarburstRegionStateEnum.ConfigurationDone,
            Area = number,
        });
    }

    /// <summary>Stars on the later half of the places show that the black hole has grown once, since these places open only then.</summary>
    private void RestoreBlackHole(GalaxySectorElementSO area, StructureData middle)
    {
        var laterPlaces = area.SolarSystemSpawnPoints.Skip(area.SolarSystemSpawnPoints.Count / 2);
        var hasGrown = area.IsTwoStepBlackHoleUpgrade && laterPlaces.Any(place => FindAt(place) is not null);
        blackHoles.AddElementToSave(new BlackHoleData
        {
            UID = middle.UID,
            ParentUID = GalaxySectorData.FirstUID,
            StructureType = StructureTypeEnum.BlackHole,
            WorldPosition = middle.WorldPosition,
            BlackHoleState = regions.GetDataFromSave(middle.UID) is { IsFinished: true } ? area.LastBlackHoleState
                : hasGrown ? BlackHoleStateEnum.SupermassiveBlackHole
                : BlackHoleStateEnum.BlackHole,
            Progress = stars.GetDataFromSave().Count(star => star.BlackHoleUID == middle.UID && star.CurrentStarState == StarStateEnum.SupernovaRemnant),
        });
    }
}
