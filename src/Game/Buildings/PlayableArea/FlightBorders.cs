namespace Quenvell.Game;

/// <summary>Finds the border of the layer, sector or solar system in which the player flies.</summary>
public sealed class FlightBorders(PlayableAreaManager area, SpaceMediator space, SolarSystemController systems, SystemEdge edge)
{
    /// <param name="cameraDistance">Distance between the camera and the centre of the picture.</param>
    public FlightBorder? Find(float cameraDistance)
    {
        if (area.VisibleRadius is { } radius) return new FlightBorder(default, area.Reach, PlayableAreaMediator.VisibleMiddle, radius, ReasonOfLayer());
        if (systems.ShownStar is { } star)
            return InSpace(star.StarPosition, edge.RadiusOf(star), "Beyond the belt is only the dark. Other stars are in the sector");
        return space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.GalaxySector
            ? InSpace(default, area.Reach, "Your universe ends here. The rest is only to look at")
            : null;

        FlightBorder InSpace(Vector3 middle, float reach, string reason) =>
            new(middle, reach, middle, SpaceEdgePainter.RadiusOf(reach, cameraDistance), reason);
    }

    private string ReasonOfLayer() => area.IsIncreaseStructureLevelAvailable
        ? "Your universe ends here, until a horizon structure widens it"
        : "Your universe can't grow any more";
}
