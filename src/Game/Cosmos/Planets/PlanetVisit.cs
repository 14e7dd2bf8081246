namespace Quenvell.Game;

/// <summary>Opens what the player does on a planet that he has come to: he designs it, settles a people, or visits their town.</summary>
public sealed class PlanetVisit(CivilizationMediator civilizations, SignalBus signalBus)
{
    public void Begin(PlanetData planet)
    {
        var (isFree, uid) = (civilizations.GetDataFromSave(planet.UID) is null, planet.UID);
        if (planet.CurrentPlanetState == PlanetStateEnum.Configuration)
            signalBus.Fire(new PlanetTypeSelectWindowSignal { WindowType = WindowTypeEnum.PlanetTypeSelectionWindow, State = true, UID = uid });
        else if (planet.CurrentPlanetState == PlanetStateEnum.Production && isFree)
            signalBus.Fire(new CivilizationConfigurationWindowSignal { WindowType = WindowTypeEnum.CivilizationConfiguration, State = true, PlanetUID = uid });
        else if (!isFree)
            signalBus.Fire(new CivilizationDetailsWindowSignal { WindowType = WindowTypeEnum.CivilizationDetailsWindow, State = true, UID = uid });
    }
}
