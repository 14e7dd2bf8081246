namespace Quenvell.Game;

/// <summary>Announces the planets that are being built, and tells the player when one is finished.</summary>
public sealed class PlanetNews(PlanetManager planets, TimeManager timers, SignalBus signalBus, Lifetime lifetime) : IPromises, IInitializable
{
    public void Initialize() => signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);

    /// <summary>Returns the planets that are being built. Finished ones wait for a people, so <see cref="Newcomers"/> announces them.</summary>
    public IEnumerable<Promise> FindPromises() =>
        planets.GetDataFromSave().Where(static planet => planet.CurrentPlanetState == PlanetStateEnum.Build).Select(Announce);

    public Promise Announce(PlanetData planet)
    {
        var gain = $"Makes {ResourceTexts.NamesOf(planets.GetCategory(planet)?.ResourcesProduction.Keys ?? Enumerable.Empty<ResourceTypeEnum>())}";
        return new Promise(PromiseKindEnum.Planet, planets.GetFullName(planet), gain, planets.SecondsToBuild(planet))
        {
            Planet = planet, Begun = timers.RequestTimestampStart(planet.UID, CompletedActionTypeEnum.PlanetBuild),
        };
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.PlanetBuild
            || planets.GetDataFromSave(signal.GUID) is not { CurrentPlanetState: PlanetStateEnum.Production } planet)
        {
            return;
        }

        var news = Announce(planet);
        signalBus.Fire(new ReadySignal(news));
        if (!planet.IsUnseen) signalBus.Fire(new TriumphSignal("NEW PLANET", news.Name, news.Gain));
    }
}
