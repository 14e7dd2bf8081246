namespace Quenvell.Game;

/// <summary>Takes the player to what he was promised.</summary>
public sealed class WayToPromise(WayToPlanet space, WayToMachine buildings, SignalBus signalBus)
{
    public void Take(Promise promise)
    {
        if (promise.Planet is { } planet) space.Take(planet);
        else if (promise.Star is { } star) space.Take(star);
        else if (promise.Kind == PromiseKindEnum.Expedition) signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.ExpeditionWindow, State = true });
        else buildings.Take(promise.Building);
    }
}
