namespace Quenvell.Game;

/// <summary>Announces a black hole that can grow, or else a region's star core that can become a black hole.</summary>
public sealed class GrowingBlackHoles(
    BlackHoleMediator blackHoles, BlackHoleUpgrades growth, StarMediator stars, SpaceGoalFinder finder, SupernovaRemnants remnants) : IPromises
{
    public IEnumerable<Promise> FindPromises() =>
        blackHoles.GetDataFromSave().Where(growth.CanGrow).Select(Announce).Concat(stars.GetDataFromSave().Where(CanBecomeOne).Select(AnnounceBirth)).Take(1);

    /// <summary>The star that became the black hole has the same id and leads the player there.</summary>
    private Promise Announce(BlackHoleData blackHole) => new(
        PromiseKindEnum.BlackHole, growth.IsTwoStep(blackHole) ? "The first black hole" : stars.GetNameOf(blackHole), "It can grow: enough stars have ended")
    {
        Star = stars.GetDataFromSave(blackHole.UID),
    };

    private bool CanBecomeOne(StarData star) =>
        star.CurrentStarState == StarStateEnum.StarCore && finder.KindOf(star) == SpaceGoalEnum.RegionCore && remnants.CanTend(star);

    private Promise AnnounceBirth(StarData core) =>
        new(PromiseKindEnum.BlackHole, "A new black hole", $"{stars.GetStarName(core.NameIndex)}'s core can become one") { Star = core };
}
