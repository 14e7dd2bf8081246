namespace Quenvell.Game;

/// <summary>Announces a black hole that has seen enough stars end, or the core of a region that can become one.</summary>
public sealed class GrowingBlackHoles(
    BlackHoleMediator blackHoles, BlackHoleUpgrades growth, StarMediator stars, SpaceGoalFinder finder, SupernovaRemnants remnants) : IPromises
{
    public IEnumerable<Promise> FindPromises() =>
        blackHoles.GetDataFromSave().Where(growth.CanGrow).Select(Announce).Concat(stars.GetDataFromSave().Where(CanBecomeOne).Select(AnnounceBirth)).Take(1);

    /// <summary>Where it is there was a star, which leads there.</summary>
    private Promise Announce(BlackHoleData blackHole) => new(
        PromiseKindEnum.BlackHole, growth.IsTwoStep(blackHole) ? "The first black hole" : "A far black hole", "It can grow: enough stars have ended")
    {
        Star = stars.GetDataFromSave(blackHole.UID),
    };

    private bool CanBecomeOne(StarData star) =>
        star.CurrentStarState == StarStateEnum.StarCore && finder.KindOf(star) == SpaceGoalEnum.RegionCore && remnants.CanTend(star);

    private Promise AnnounceBirth(StarData core) =>
        new(PromiseKindEnum.BlackHole, "A new black hole", $"{stars.GetStarName(core.NameIndex)}'s core can become one") { Star = core };
}
