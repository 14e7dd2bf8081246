namespace Quenvell.Game;

/// <summary>
/// Lets the player stop where he wants to in space: the nearer he is to something, the slower he flies, and who lets go on the way to it comes to rest there.
/// </summary>
public sealed class SpaceApproach(World world, GameECSViewsManager layers, SystemEdge edge)
{
    /// <summary>At something the player flies so much of the camera's distance in a second, however fast he may be elsewhere.</summary>
    private const float PaceAtThings = 0.3f;

    /// <summary>So much faster, in units a second, for each unit of the way to it.</summary>
    private const float PaceOfWay = 1.3f;

    /// <summary>From outside the reach of a thing he still comes to it, as a part of the camera's distance.</summary>
    private const float Help = 0.05f;

    /// <summary>Inside the reach of a star, where it is not too hot.</summary>
    private const float BesideStar = 60;

    private readonly Query _things = world.Query<GameEntityComponentData, ProximityCircle>().With<Transform>();

    /// <summary>How fast the player flies at a place. What he was at when he began to steer doesn't hold him back.</summary>
    public float LimitSpeed(float speed, Vector3 place, Vector3 start, float cameraDistance)
    {
        if (layers.CurrentLayerType != LayerTypeEnum.Space) return speed;
        var way = float.PositiveInfinity;
        foreach (var entities in _things)
        {
            var things = entities.Span<GameEntityComponentData>();
            var circles = entities.Span<ProximityCircle>();
            var places = entities.Span<Transform>();
            for (var i = 0; i < things.Length; i++)
            {
                if (IsGoal(things[i].GameEntityType) && !circles[i].Touches(places[i], start))
                    way = Math.Min(way, Flat(places[i].Position - place).Length() - circles[i].Reach(places[i]));
            }
        }

        return Math.Min(speed, PaceAtThings * cameraDistance + PaceOfWay * Math.Max(0, way));
    }

    /// <summary>He stays in the solar system that he sees from nearby.</summary>
    public Vector3 Restrict(Vector3 place) => edge.Keep(place);

    /// <summary>
    /// Where the middle of the picture comes to rest when the player lets go; null if there is nothing on the way to <paramref name="stop"/>.
    /// </summary>
    public Vector3? FindRest(Vector3 from, Vector3 stop, float cameraDistance)
    {
        if (layers.CurrentLayerType != LayerTypeEnum.Space) return null;
        var (nearest, rest) = (float.PositiveInfinity, (Vector3?)null);
        foreach (var entities in _things)
        {
            var things = entities.Span<GameEntityComponentData>();
            var circles = entities.Span<ProximityCircle>();
            var places = entities.Span<Transform>();
            for (var i = 0; i < things.Length; i++)
            {
                var (kind, reach, way) = (things[i].GameEntityType, circles[i].Reach(places[i]), Flat(places[i].Position - stop));
                // Whoever is at a site pays for it, so it draws nobody in who only stops nearby.
                var most = kind == GameEntityTypeEnum.PreBuildSimplifiedSolarSystem ? reach : reach + Help * cameraDistance;
                if (!IsGoal(kind) || way.Length() >= Math.Min(nearest, most)) continue;
                var isStar = kind is GameEntityTypeEnum.Star or GameEntityTypeEnum.StarCore;
                var place = Flat(places[i].Position) - (isStar ? way.Direction() * (reach - BesideStar) : default);
                // Close to a star he stops where he likes, to gather what lies around it.
                if ((isStar && way.Length() < reach) || Vector3.Dot(place - from, stop - from) <= 0) continue;
                (nearest, rest) = (way.Length(), place - Flat(PlayerCharacterMovementSystem.FromCameraCenter));
            }
        }

        return rest;
    }

    private static Vector3 Flat(Vector3 way) => way with { Y = 0 };

    /// <summary>Others are whole areas, which the player only crosses.</summary>
    private static bool IsGoal(GameEntityTypeEnum kind) => kind is not (GameEntityTypeEnum.SimplifiedBlackHole or GameEntityTypeEnum.StarburstRegion);
}
