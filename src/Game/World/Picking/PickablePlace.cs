namespace Quenvell.Game.ECS;

/// <summary>An object that the player uses from nearby. A click on it or on the ground around it makes the player fly there.</summary>
/// <param name="Height">Height of the object.</param>
/// <param name="Share">Radius of the clickable ground, as a share of the radius in which the object is used.</param>
/// <param name="Before">Distance between the middle and the end of the flight, as a share of the clickable radius.</param>
internal sealed record PickablePlace<TComponent>(float Height, float Share, float Before) : Pickable
{
    /// <summary>Radius of the object itself, as a share of the clickable radius.</summary>
    private const float Body = 0.55f;

    public override bool OpensWindow => false;

    public override Picked? Find(World world, Ray ray, float length)
    {
        if (ray.AtHeight(0) is not { } ground || ray.AtHeight(Height) is not { } top) return null;
        var way = Vector3.Distance(ray.Origin, top);
        if (way > length) return null;
        foreach (var (thing, circle) in world.Query<TComponent, Transform, ProximityCircle>().Each<Transform, ProximityCircle>())
        {
            var place = thing.Position;
            var radius = Share * circle.Reach(thing);
            var isMet = Vector3.Distance(place.Flat(), ground) < radius || Vector3.Distance(place with { Y = Height }, top) < Body * radius;
            if (isMet) return new Picked(way, place, radius, bus => bus.Fire(new PlaceClickSignal(place - Before * radius * CameraGround.Ahead)));
        }

        return null;
    }
}
