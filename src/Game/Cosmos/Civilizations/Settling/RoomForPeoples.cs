namespace Quenvell.Game;

/// <summary>
/// Opens another orbit if a people has no planet to live on, all suitable orbits are taken and no further star will have any. Otherwise a player who has built
/// other planets everywhere could never meet all peoples.
/// </summary>
internal sealed class RoomForPeoples(
    UnmetPeoples unmet, HomelessPeoples homeless, CivilizationConditions conditions, PlanetOrbits orbits, StarMediator stars,
    FutureStars future, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    public void Initialize()
    {
        signalBus.Subscribe<CreatePlanetSignal>(OpenIfNeeded, lifetime);
        signalBus.Subscribe<CreateCivilizationSignal>(OpenIfNeeded, lifetime);
        signalBus.Subscribe<LevelUpSignal>(OpenIfNeeded, lifetime);
        OpenIfNeeded();
    }

    private void OpenIfNeeded()
    {
        if (unmet.FindStrangers().FirstOrDefault(IsStranded) is not { } people || future.MayHavePlanets) return;
        foreach (var star in stars.GetDataFromSave())
        {
            if (orbits.FindExtraOrbit(star) is not { } orbit || homeless.FindHome(people, orbit) is null) continue;
            orbits.Open(orbit);
            return;
        }
    }

    private bool IsStranded(CivilizationSO kind) => conditions.IsLevelMet(kind) && !homeless.HasPlace(kind);
}
