namespace Quenvell.Game;

/// <summary>Announces a black hole that has seen enough stars end.</summary>
public sealed class GrowingBlackHoles(BlackHoleMediator blackHoles, BlackHoleUpgrades growth, StarMediator stars) : IPromises
{
    public IEnumerable<Promise> FindPromises() => blackHoles.GetDataFromSave().Where(growth.CanGrow).Take(1).Select(Announce);

    /// <summary>Where it is there was a star, which leads there.</summary>
    private Promise Announce(BlackHoleData blackHole) => new(
        PromiseKindEnum.BlackHole, growth.IsTwoStep(blackHole) ? "The first black hole" : "A far black hole", "It can grow: enough stars have ended")
    {
        Star = stars.GetDataFromSave(blackHole.UID),
    };
}
