namespace Quenvell.Game;

/// <summary>Lets finished planets produce, forever.</summary>
public sealed class PlanetProduction(PlanetManager planets, SignalBus signalBus, Lifetime lifetime) : IProducers, IInitializable
{
    public string ProducerName => "Planet";

    public CompletedActionTypeEnum CycleTimer => CompletedActionTypeEnum.PlanetProduction;

    public CompletedActionTypeEnum PreviousCycleTimer => CompletedActionTypeEnum.PlanetProductionPrevious;

    public void Initialize() => signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);

    public IEnumerable<ProductionCycle> GetCycles()
    {
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.CurrentPlanetState != PlanetStateEnum.Production || planets.GetCategory(planet) is not { } category) continue;
            yield return new ProductionCycle(planet.UID, planets.GetCycleTime(planet), category.ResourcesRequired, category.ResourcesProduction);
        }
    }

    /// <summary>The first cycle is free. It begins at the moment when the planet was finished, even if the game was closed then.</summary>
    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        if (signal.Id != CompletedActionTypeEnum.PlanetBuild) return;
        if (planets.GetDataFromSave(signal.GUID) is { CurrentPlanetState: PlanetStateEnum.Production } planet)
            this.BeginCycle(planet.UID, planets.GetCycleTime(planet), signalBus, signal.Ended);
    }
}
