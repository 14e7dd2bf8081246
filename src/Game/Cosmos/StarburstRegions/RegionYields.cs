namespace Quenvell.Game;

/// <summary>Knows what regions make. They feed each other, so each of them makes more, the more of them work. Star cores stay as rare as they are.</summary>
public sealed class RegionYields(StarburstRegionsSO kinds, StarburstRegionMediator regions)
{
    private const double HoursPerDay = 24;

    private readonly Dictionary<(StructureTypeEnum Kind, int Working), Dictionary<ResourceTypeEnum, int>> _yields = [];

    public StarburstRegionSO KindOf(StarburstRegionData region) => kinds.StarburstRegion[region.StructureType];

    /// <summary>Returns what the region makes in a cycle. If it doesn't work yet, returns what it will make as the next one.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, int> Find(StarburstRegionData region) => Find(region, CountWorking(region));

    /// <summary>Returns how many quarks all regions make in a day.</summary>
    /// <param name="next">A region that is counted even if it doesn't work yet.</param>
    public double CountQuarksPerDay(StarburstRegionData? next = null)
    {
        var working = CountWorking(next);
        return regions.GetDataFromSave().Where(region => region.IsFinished || region == next).Sum(region =>
            Find(region, working).GetValueOrDefault(ResourceTypeEnum.Quark) * HoursPerDay * TimeUtils.SecondsInHour / KindOf(region).ProductionTime);
    }

    private int CountWorking(StarburstRegionData? next)
    {
        var working = 0;
        foreach (var region in regions.GetDataFromSave()) if (region.IsFinished || region == next) working++;
        return working;
    }

    /// <summary>Each further region adds half of what a region makes alone.</summary>
    private Dictionary<ResourceTypeEnum, int> Find(StarburstRegionData region, int working)
    {
        if (_yields.TryGetValue((region.StructureType, working), out var known)) return known;
        return _yields[(region.StructureType, working)] = KindOf(region).ResourcesProduction
            .ToDictionary(static made => made.Key, made => made.Value);
    }
}
