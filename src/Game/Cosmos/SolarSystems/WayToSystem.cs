namespace Quenvell.Game;

/// <summary>Takes the player from a sector into the solar system of a star.</summary>
public sealed class WayToSystem(GuidedWay way, GameECSViewsManager views, SignalBus signalBus)
{
    /// <summary>The first stars leave nothing but their core, so there is no system to enter.</summary>
    public static bool IsOpen(StarData star) => star is not { StarType: StructureTypeEnum.StarPopulationIII, CurrentStarState: StarStateEnum.SupernovaRemnant };

    public bool LeadsToGoal(StarData star) => way.Goal is { } goal && goal.Place == star.StarPosition;

    /// <param name="followsGoal">Whether the journey goes on to the guide's goal if that lies in this system.</param>
    public void Take(StarData star, bool followsGoal)
    {
        way.SetOut(followsGoal && LeadsToGoal(star));
        signalBus.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = star.StarUID, TilePosition = views.CurrentTilePosition });
    }
}
