namespace Quenvell.Game;

/// <summary>
/// Helps the player to stop where they want to in space. They fly slower near things, and come to rest at a thing if they let go on the way to it.
/// </summary>
public sealed class SpaceApproach(World world, GameECSViewsManager views, SpaceMediator space, SystemEdge edge, SpaceSO settings)
{
    /// <summary>Greatest speed at a thing, relative to the distance of the camera per second.</summary>
    private const float PaceAtThings = 0.3f;

    /// <summary>Additional speed for each unit of distance from the thing, in units per second.</summary>
    private const float PaceOfWay = 1.3f;

    /// <summary>A thing still attracts the player from this far outside its reach. Relative to the distance of the camera.</summary>
    private const float Help = 0.05f;

    /// <summary>How far inside the reach of a star the player comes to rest, where the heat doesn't hurt yet.</summary>
    private const float BesideStar = 60;

    private readonly Query _things = world.Query<GameEntityComponentData, ProximityCircle>().With<Transform>();

    /// <summary>
    /// Returns the player's speed at a place. Things that were near when the player began to steer don't slow them down, except for a star's core, around which
    /// they gather.
    /// </summary>
    public float LimitSpeed(float speed, Vector3 place, Vector3 start, float cameraDistance)
    {
        if (!views.IsInSpace) return speed;
        var way = float.PositiveInfinity;
        foreach (var (thing, circle, ground) in _things.Each<GameEntityComponentData, ProximityCircle, Transform>())
        {
            var kind = thing.GameEntityType;
            var reach = ReachOf(kind, circle, ground);
            if (IsGoal(kind) && (kind == GameEntityTypeEnum.StarCore || (ground.Position - start).Flat().Length() >= reach))
                way = Math.Min(way, (ground.Position - place).Flat().Length() - reach);
        }

        return Math.Min(speed, PaceAtThings * cameraDistance + PaceOfWay * Math.Max(0, way));
    }

    /// <summary>Keeps the player inside the solar system that is shown.</summary>
    public Vector3 Restrict(Vector3 place) =>
        space.ShownStar is { } star ? star.StarPosition + (place - star.StarPosition).AtMost(edge.RadiusOf(star)) : place;

    /// <summary>
    /// Returns where the centre of the picture comes to rest when the player lets go, or null if there is nothing on the way to <paramref name="stop"/>.
    /// </summary>
    public Vector3? FindRest(Vector3 from, Vector3 stop, float cameraDistance)
    {
        if (!views.IsInSpace) return null;
        var nearest = float.PositiveInfinity;
        Vector3? rest = null;
        foreach (var (thing, circle, ground) in _things.Each<GameEntityComponentData, ProximityCircle, Transform>())
        {
            var kind = thing.GameEntityType;
            var reach = ReachOf(kind, circle, ground);
            var way = (ground.Position - stop).Flat();
            // Players at a site pay for it, so a site doesn't attract those who only stop nearby.
            var most = kind == GameEntityTypeEnum.PreBuildSimplifiedSolarSystem ? reach : reach + Help * cameraDistance;
            if (!IsGoal(kind) || way.Length() >= Math.Min(nearest, most)) continue;
            var isStar = kind is GameEntityTypeEnum.Star or GameEntityTypeEnum.StarCore;
            var place = ground.Position.Flat() - (isStar ? way.Direction() * (reach - BesideStar) : default);
            // Close to a star the player can stop anywhere, to gather what lies around it.
            if ((isStar && way.Length() < reach) || Vector3.Dot(place - from, stop - from) <= 0) continue;
            (nearest, rest) = (way.Length(), place - PlayerCharacterMovementSystem.FromCameraCenter.Flat());
        }

        return rest;
    }

    /// <summary>Far outside, the orbits of a system neither slow nor attract the player, although they can enter the system from there.</summary>
    private float ReachOf(GameEntityTypeEnum kind, in ProximityCircle circle, in Transform place) =>
        kind == GameEntityTypeEnum.SimplifiedSolarSystem ? settings.SolarSystemRadius : circle.Reach(place);

    /// <summary>Black holes and regions stand for whole areas here, which the player only crosses.</summary>
    private static bool IsGoal(GameEntityTypeEnum kind) => kind is not (GameEntityTypeEnum.SimplifiedBlackHole or GameEntityTypeEnum.StarburstRegion);
}
