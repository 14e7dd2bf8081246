/*
 * Turns burning or unfinished stars into promises of a core, and signals when one is ready.
 * FindPromises lists them with their remaining time, and OnTimer reports a single star when its
 * life is over. Both build the text through Announce.
 */
namespace Quenvell.Game;

/// <summary>Announces the cores that stars will leave.</summary>
public sealed class StarPromises(StarMediator stars, StarTimers timers, SupernovaRemnants remnants, SignalBus signalBus, Lifetime lifetime)
    : IPromises, IInitializable
{
    public void Initialize() => signalBus.Subscribe<UpdateTimeSignal>(OnTimer, lifetime);

    /// <summary>
    /// The query runs only when it is enumerated. A star without a known end gets infinity.
    /// </summary>
    public IEnumerable<Promise> FindPromises() =>
        stars.GetDataFromSave().Where(static star => star.CurrentStarState is StarStateEnum.Build or StarStateEnum.Life)
            .Select(star => Announce(star) with { SecondsLeft = timers.SecondsToEnd(star) ?? double.PositiveInfinity });

    private Promise Announce(StarData star)
    {
        var gain = remnants.LeavesRoomForPlanets(star) ? "Planets can circle what you make of it" : "A star gives all that it has made";
        return new Promise(PromiseKindEnum.Star, $"{stars.GetStarName(star.NameIndex)}'s core", gain)
        {
            Star = star, Resource = ResourceTypeEnum.StarCore,
        };
    }

    private void OnTimer(UpdateTimeSignal signal)
    {
        // StarManager leaves the star in Life until its StarExplosion timer, so this state still
        // holds when StarMaxLife arrives.
        if (signal.Id == CompletedActionTypeEnum.StarMaxLife && stars.GetDataFromSave(signal.GUID) is { CurrentStarState: StarStateEnum.Life } star)
            signalBus.Fire(new ReadySignal(Announce(star)));
    }
}
