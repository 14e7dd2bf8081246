namespace Quenvell.Game;

/// <summary>Describes journeys to other layers, so that the guided way can lead the player to them.</summary>
public sealed class Journeys(GameECSViewsManager views, SpaceMediator space, SignalBus signalBus)
{
    /// <summary>Whether the player sees where journeys begin: in the middle of a quantum layer or of a sector.</summary>
    private bool IsStartInView => !views.IsInSpace || space.IsOverSector;

    /// <summary>Returns the journey to the layer where the errand is done.</summary>
    public WayGoal Find(Errand errand, in MissionPlace place)
    {
        var isMission = errand.Mission != MissionIDTypeEnum.None; // The quest button already shows its title.
        var journey = place switch
        {
            { IsSingularity: true } => To(place.Layer) with { Name = "Fly home", IsStop = true },
            { Lack: not ResourceTypeEnum.None and var lack } => To(place.Layer, ResourceTexts.TitleOf(lack)),
            _ => To(place.Layer, isMission ? "" : errand.Title) with { Mission = isMission ? errand.Title : "" },
        };
        return journey with { Site = place.Site };
    }

    /// <param name="reason">Text in front of the name of the journey. May be empty.</param>
    public WayGoal To(LayerTypeEnum layer, string reason = "")
    {
        var here = views.CurrentLayerType;
        return new WayGoal(
            (reason.Length == 0 ? "Travel to " : $"{reason}: travel to ") + TravelButton.ScaleName(layer), layer > here ? "up" : "down", Vector3.Zero,
            () => signalBus.Fire(WormholeSignal.Between(here, layer)), IsStartInView, views.IsInSpace ? 0 : MissionPlace.SingularityRadius)
        {
            NextLayer = layer,
        };
    }
}
