namespace Quenvell.Game;

/// <summary>Opens the window for what the player can do on a planet: design it, settle a people, or visit the town.</summary>
public sealed class PlanetVisit(
    CivilizationMediator civilizations, PlayerFollowPlanetSystem nearby, PlayerFreedom freedom, CameraModel camera, Waits waits, SignalBus signalBus,
    Lifetime lifetime)
{
    /// <summary>Seconds in which the camera comes close to a new planet and the player looks at it.</summary>
    private const float SecondsToSee = 2;

    /// <summary>
    /// Opens the window for a player who has just arrived, unless a lesson has begun meanwhile. Where nobody lives yet, the player sees the planet first.
    /// </summary>
    public void Offer(PlanetData planet)
    {
        if (planet.IsSlot || civilizations.GetDataFromSave(planet.UID) is not null) Open();
        else waits.Start(OpenLater);

        void Open()
        {
            if (freedom.IsUnled) Begin(planet);
        }

        async Task OpenLater()
        {
            var stay = lifetime.Part();
            camera.WhenPlayerMoves(stay.End, stay);
            await waits.Seconds(SecondsToSee, stay);
            stay.End();
            if (nearby.PlanetUID == planet.UID) Open();
        }
    }

    public void Begin(PlanetData planet)
    {
        var isFree = civilizations.GetDataFromSave(planet.UID) is null;
        var uid = planet.UID;
        if (planet.IsSlot)
            signalBus.Fire(new PlanetTypeSelectWindowSignal { UID = uid });
        else if (planet.CurrentPlanetState == PlanetStateEnum.Production && isFree)
            signalBus.Fire(new CivilizationConfigurationWindowSignal { PlanetUID = uid });
        else if (!isFree)
            signalBus.Fire(new CivilizationDetailsWindowSignal { UID = uid });
    }
}
