namespace Quenvell.Game.ECS;

/// <summary>What the player uses from nearby answers a click on its ground, or on what stands there, so that he flies to it.</summary>
/// <param name="Height">Of what stands there.</param>
/// <param name="Share">Of the radius in which it is used, so much is seen as its ground.</param>
/// <param name="Before">He stops so far before its middle, as a share of the same.</param>
internal sealed record PickablePlace<TComponent>(float Height, float Share, float Before) : Pickable
{
    /// <summary>Of its ground, taken up by what stands there.</summary>
    private const float Body = 0.55f;

    public override bool OpensWindow => false;

    public override Picked? Find(World world, Ray ray, float length)
    {
        if (ray.AtHeight(0) is not { } ground || ray.AtHeight(Height) is not { } top) return null;
        var way = Vector3.Distance(ray.Origin, top);
        if (way > length) return null;
        foreach (var archetype in world.Query<TComponent, Transform, ProximityCircle>())
        {
            var places = archetype.Span<Transform>();
            var circles = archetype.Span<ProximityCircle>();
            for (var i = 0; i < places.Length; i++)
            {
                var (place, radius) = (places[i].Position, Share * circles[i].Reach(places[i]));
                var isMet = Vector3.Distance(place with { Y = 0 }, ground) < radius || Vector3.Distance(place with { Y = Height }, top) < Body * radius;
                if (isMet) return new Picked(way, place, radius, bus => bus.Fire(new PlaceClickSignal(place - Before * radius * CameraGround.Ahead)));
            }
        }

        return null;
    }
}
