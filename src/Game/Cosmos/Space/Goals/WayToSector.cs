namespace Quenvell.Game;

/// <summary>Takes the player from a solar system back to its sector.</summary>
public sealed class WayToSector(SignalBus signalBus)
{
    public void Take()
    {
        signalBus.Fire(new WindowSignal { WindowType = WindowTypeEnum.SupernovaRemnantWindow });
        signalBus.Fire<BackToGalaxyViewSignal>();
    }
}
