namespace Quenvell.Game;

/// <summary>Finds the border of the layer, sector or solar system in which the player flies.</summary>
public sealed class FlightBorders(PlayableAreaManager area, SpaceMediator space, SystemEdge edge)
{
    /// <param name="cameraDistance">Distance between the camera and the centre of the picture.</param>
    public FlightBorder? Find(float cameraDistance)
    {
        if (area.VisibleRadius is { } radius) return new FlightBorder(default, area.Reach, PlayableAreaMediator.VisibleMiddle, radius);
        if (space.ShownStar is { } star) return InSpace(star.StarPosition, edge.RadiusOf(star));
        return space.IsOverSector ? InSpace(default, area.Reach) : null;

        FlightBorder InSpace(Vector3 middle, float reach) => new(middle, reach, middle, SpaceEdgePainter.RadiusOf(reach, cameraDistance));
    }
}
