namespace Quenvell.Game;

/// <summary>Takes players to the planet that they click. Players who are already there may want to go to another place close beside it.</summary>
internal sealed class PlanetClicks(WayToPlanet way, PlayerFollowPlanetSystem nearby, PlayerFreedom freedom, SignalBus signalBus, Lifetime lifetime)
    : IInitializable
{
    public void Initialize() => signalBus.Subscribe<PlanetClickSignal>(OnClick, lifetime);

    private void OnClick(PlanetClickSignal click)
    {
        if (way.IsBetweenWindows) return;
        if (click.Planet.UID == nearby.PlanetUID && !click.IsHit) signalBus.Fire(new PlaceClickSignal(click.Ground, IsGround: true));
        else if (click.Planet.UID != nearby.PlanetUID || freedom.IsUnled) way.Take(click.Planet);
    }
}
