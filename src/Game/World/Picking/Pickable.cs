namespace Quenvell.Game;

/// <summary>One kind of object in the world that answers a click.</summary>
internal abstract record Pickable
{
    /// <summary>It waits until the player may open something.</summary>
    public virtual bool OpensWindow => true;

    /// <summary>The first object that the ray meets before it has gone so far.</summary>
    public abstract Picked? Find(World world, Ray ray, float length);
}

/// <inheritdoc/>
internal record Pickable<TComponent, TSignal>(float Radius, float Height, Func<TComponent, TSignal?> Answer) : Pickable where TSignal : class
{
    public override Picked? Find(World world, Ray ray, float length)
    {
        Picked? found = null;
        foreach (var archetype in world.Query<TComponent, Transform>())
        {
            var objects = archetype.Span<TComponent>();
            var places = archetype.Span<Transform>();
            for (var i = 0; i < objects.Length; i++)
            {
                var middle = places[i].Position + new Vector3(0, Height * places[i].Scale, 0);
                if (ray.Meets(middle, Radius * places[i].Scale) is not { } distance || distance > length || Answer(objects[i]) is not { } signal) continue;
                (found, length) = (new Picked(distance, places[i].Position, Radius * places[i].Scale, bus => bus.Fire(signal)), distance);
            }
        }

        return found;
    }
}
