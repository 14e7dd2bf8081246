namespace Quenvell.Game;

/// <summary>A kind of object in the world that can be clicked.</summary>
internal abstract record Pickable
{
    /// <summary>Whether a click opens a window. Such objects ignore clicks while the HUD's buttons are blocked.</summary>
    public virtual bool OpensWindow => true;

    /// <summary>Returns the first object that the ray hits within this length, or null.</summary>
    public abstract Picked? Find(World world, Ray ray, float length);
}

internal record Pickable<TComponent, TSignal>(float Radius, float Height, Func<TComponent, TSignal?> Answer) : Pickable where TSignal : class
{
    public override Picked? Find(World world, Ray ray, float length)
    {
        Picked? found = null;
        foreach (var (thing, place) in world.Query<TComponent, Transform>().Each<TComponent, Transform>())
        {
            var middle = place.Position + new Vector3(0, Height * place.Scale, 0);
            if (ray.Meets(middle, Radius * place.Scale) is not { } distance || distance > length || Answer(thing) is not { } signal) continue;
            (found, length) = (new Picked(distance, place.Position, Radius * place.Scale, bus => bus.Fire(signal)), distance);
        }

        return found;
    }
}
