namespace Quenvell.Game;

/// <summary>Tells whether more stars with room for planets may come.</summary>
internal sealed class FutureStars(
    StarMediator stars, SupernovaRemnants remnants, StarSites sites, StarburstRegionMediator regions, SleepingRegions sleeping)
{
    /// <summary>Whether the player can still build a star with room for planets, or choose what remains of one.</summary>
    public bool MayHavePlanets =>
        sleeping.Find().Count > 0
        || regions.GetDataFromSave().Exists(static region => region.StarburstRegionState == StarburstRegionStateEnum.Center)
        || sites.FindUnfinished().Any(static site => site.StructureType != StructureTypeEnum.StarPopulationIII)
        || stars.GetDataFromSave().Exists(star => star.SupernovaRemnantType == StructureTypeEnum.None && !remnants.LeavesOnlyCore(star));
}
