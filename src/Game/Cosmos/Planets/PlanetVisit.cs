namespace Quenvell.Game;

/// <summary>Opens the window for what the player can do on a planet: design it, settle a people, or visit the town.</summary>
public sealed class PlanetVisit(CivilizationMediator civilizations, SignalBus signalBus)
{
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
