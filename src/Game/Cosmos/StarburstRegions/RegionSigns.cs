namespace Quenvell.UI;

/// <summary>Finds the regions of the sector that have a label, and what it says.</summary>
public sealed class RegionSigns(
    GalaxySectorController sector, StarburstRegionManager regions, SleepingRegions sleeping, BlackHoleMediator blackHoles, BlackHoleUpgrades growth,
    StarMediator stars)
{
    private const float BelowCentre = 1.15f * StarburstClusterPainter.CentreRadius;
    private const float BelowRegion = 0.8f * StarburstClusterPainter.Radius;
    private const float BelowSleeping = 0.8f * SleepingRegionPainter.Radius;

    private const string Sleeping = "Far region: opens after the epoch \"Star formation\"";

    public IReadOnlyList<RegionSign> FindAll() =>
    [
        .. regions.GetDataFromSave().Where(HasLabel).Select(SignOf),
        .. sleeping.Find().Select(static place => new RegionSign(Sleeping, place, BelowSleeping)),
    ];

    private RegionSign SignOf(StarburstRegionData region)
    {
        var blackHole = blackHoles.GetDataFromSave(region.UID);
        return region.StarburstRegionState switch
        {
            StarburstRegionStateEnum.Center => new RegionSign("Free region", region.WorldPosition, BelowCentre, IsFree: true),
            StarburstRegionStateEnum.ConfigurationDone => new RegionSign(NameOf(blackHole!), region.WorldPosition, BelowCentre),
            _ => new RegionSign(
                blackHole is null ? "Starburst region" : stars.GetNameOf(blackHole), region.WorldPosition,
                BelowRegion),
        };
    }

    /// <summary>Shows from afar how many more stars the player must light around the black hole, and how many have ended.</summary>
    private string NameOf(BlackHoleData blackHole)
    {
        var state = growth.HasEnoughStars(blackHole) ? "<color=Gold>can grow" : $"<color=green>{TellStars(blackHole)}";
        return $"{stars.GetNameOf(blackHole)}  {state}</color>";
    }

    private string TellStars(BlackHoleData blackHole)
    {
        var lit = stars.CountAround(blackHole);
        var ended = lit >= growth.StarsNeeded || blackHole.Progress > 0 ? $", {blackHole.Progress} ended" : "";
        return $"{lit} of {growth.StarsNeeded} stars lit{ended}";
    }

    private bool HasLabel(StarburstRegionData region) => region.ParentUID == sector.CurrentGalaxySector && region.StarburstRegionState switch
    {
        StarburstRegionStateEnum.Center => true,
        StarburstRegionStateEnum.ConfigurationDone => region.WorldPosition != Vector3.Zero && blackHoles.GetDataFromSave(region.UID) is not null,
        _ => region.WorldPosition != Vector3.Zero,
    };
}

/// <param name="Place">Centre of the region.</param>
/// <param name="Below">Distance of the label below that centre.</param>
/// <param name="IsFree">Whether the region waits for the player's choice.</param>
public readonly record struct RegionSign(string Name, Vector3 Place, float Below, bool IsFree = false);
