namespace Quenvell.Game;

/// <summary>Lets new planets cool down. A planet that is finished early cools within seconds.</summary>
public sealed class PlanetHeat(PlanetManager planets, GameTime time, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    private const float SecondsToCool = 3.5f;

    private readonly Newcomer _finished = new(time);

    /// <summary>The heat of the planets that were last seen under construction.</summary>
    private readonly Dictionary<string, float> _seen = [];

    public void Initialize() => signalBus.Subscribe<PlanetStateModifySignal>(signal => _finished.Begin(signal.UID), lifetime);

    /// <summary>Returns 1 for a planet of lava, and 0 once it has cooled down.</summary>
    public float Of(PlanetData planet) => planet.CurrentPlanetState == PlanetStateEnum.Build
        ? _seen[planet.UID] = 1 - planets.GetBuiltPart(planet)
        : _seen.GetValueOrDefault(planet.UID) * (1 - _finished.PartOf(planet.UID, SecondsToCool));
}
