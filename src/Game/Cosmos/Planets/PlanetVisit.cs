namespace Quenvell.Game;

/// <summary>Opens the window for what the player can do on a planet: design it, settle a people, or visit the town.</summary>
public sealed class PlanetVisit(CivilizationMediator civilizations, SignalBus signalBus)
{
    public void Begin(PlanetData planet)
    {
        var isFree = civilizations.GetDataFromSave(planet.UID) is null;
        var uid = planet.UID;
        if (planet.CurrentPlanetState == PlanetStateEnum.Configuration)
            signalBus.Fire(new PlanetTypeSelectWindowSignal { WindowType = WindowTypeEnum.PlanetTypeSelectionWindow, State = true, UID = uid });
        else if (planet.CurrentPlanetState == PlanetStateEnum.Production && isFree)
            signalBus.Fire(new CivilizationConfigurationWindowSignal { WindowType = WindowTypeEnum.CivilizationConfiguration, State = true, PlanetUID = uid });
        else if (!isFree)
            signalBus.Fire(new CivilizationDetailsWindowSignal { WindowType = WindowTypeEnum.CivilizationDetailsWindow, State = true, UID = uid });
    }
}
