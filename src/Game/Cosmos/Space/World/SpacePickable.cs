namespace Quenvell.Game.ECS;

/// <summary>What stands in space answers a click by having the player fly there. Of several the one whose middle is nearest is meant.</summary>
internal sealed record SpacePickable : Pickable
{
    /// <summary>Who clicks farther away means the empty sky, though a black hole rules over far more of it.</summary>
    private const float Reach = 380;

    private static readonly GameEntityTypeEnum[] Goals =
    [
        GameEntityTypeEnum.StarburstRegionCenter, GameEntityTypeEnum.PreBuildSimplifiedSolarSystem, GameEntityTypeEnum.SimplifiedSolarSystem,
        GameEntityTypeEnum.SimplifiedBlackHole, GameEntityTypeEnum.SimplifiedWhiteDwarf, GameEntityTypeEnum.SimplifiedNeutronStar,
        GameEntityTypeEnum.Star, GameEntityTypeEnum.StarCore, GameEntityTypeEnum.Planet, GameEntityTypeEnum.PlanetSlot,
    ];

    public override (float Distance, Action<SignalBus> Answer)? Find(World world, Ray ray, float length)
    {
        if (ray.AtHeight(0) is not { } point) return null;
        var (nearest, goal) = (float.PositiveInfinity, (Vector3?)null);
        foreach (var entities in world.Query<GameEntityComponentData, ProximityCircle, Transform>())
        {
            var kinds = entities.Span<GameEntityComponentData>();
            var circles = entities.Span<ProximityCircle>();
            var places = entities.Span<Transform>();
            for (var i = 0; i < kinds.Length; i++)
            {
                if (!Goals.Contains(kinds[i].GameEntityType)) continue;
                var place = places[i].Position with { Y = 0 };
                var distance = Vector3.Distance(place, point);
                if (distance < nearest && distance <= Math.Min(circles[i].Radius, Reach)) (nearest, goal) = (distance, place);
            }
        }

        return goal is { } found ? (length, bus => bus.Fire(new FlyToSignal { Place = found })) : null;
    }
}
