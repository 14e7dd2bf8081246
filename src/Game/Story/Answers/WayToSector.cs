namespace Quenvell.Game;

/// <summary>Takes the player from a solar system back to its sector.</summary>
public sealed class WayToSector(SpaceMediator space, BlackHoleMediator blackHoles, GameECSViewsManager views, SignalBus signalBus)
{
    /// <summary>Whether the player is in a solar system from which they can return to its sector. This takes a black hole there.</summary>
    public bool IsOpen => views.IsInSpace && space.IsInSystem
        && space.GetCurrentGalaxySector() is { } sector && blackHoles.GetDataFromSave().Exists(hole => hole.ParentUID == sector);

    public void Take()
    {
        signalBus.Fire<CloseAllWindowsSignal>(); // They belong to the system that the player leaves.
        signalBus.Fire<BackToGalaxyViewSignal>();
    }
}
