namespace Quenvell.Game;

/// <summary>Finds the places of the first sector where regions will open later in the story. The player can already see them.</summary>
public sealed class SleepingRegions(StarburstRegionMediator regions, GalaxySectorController sector)
{
    private readonly List<Vector3> _places = [];

    /// <summary>Returns the same list each time, updated to the current state.</summary>
    public List<Vector3> Find()
    {
        _places.Clear();
        var areas = sector.GetAreas(GalaxySectorData.FirstUID);
        for (var area = 1; area < areas.Count; area++)
        {
            if (regions.GetDataFromSave().Find(area, static (region, area) => region.Area == area && region.ParentUID == GalaxySectorData.FirstUID) is null)
                _places.Add(areas[area].BlackHoleSpawnPoint.SpawnPoint);
        }

        return _places;
    }
}
