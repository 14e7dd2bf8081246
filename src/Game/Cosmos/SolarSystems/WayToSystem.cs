namespace Quenvell.Game;

/// <summary>Takes the player from a sector into the solar system of a star.</summary>
public sealed class WayToSystem(GameECSViewsManager views, SignalBus signalBus)
{
    /// <summary>The first stars leave nothing but their core, so there is no system to enter.</summary>
    public static bool IsOpen(StarData star) => star is not { StarType: StructureTypeEnum.StarPopulationIII, CurrentStarState: StarStateEnum.SupernovaRemnant };

    public void Take(StarData star) =>
        signalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = star.StarUID, TilePosition = views.CurrentTilePosition });
}
