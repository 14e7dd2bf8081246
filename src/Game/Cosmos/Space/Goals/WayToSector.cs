namespace Quenvell.Game;

/// <summary>Takes the player from a solar system back to its sector.</summary>
public sealed class WayToSector(SignalBus signalBus)
{
    public void Take()
    {
        signalBus.Fire<CloseAllWindowsSignal>(); // They belong to the system that the player leaves.
        signalBus.Fire<BackToGalaxyViewSignal>();
    }
}
