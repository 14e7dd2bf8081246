namespace Quenvell.Game.ECS;

/// <summary>
/// A planet of the solar system that is shown. A click on it or close beside it makes the player fly there, since a moving planet is easy to miss.
/// </summary>
internal sealed record PickablePlanet : Pickable
{
    public override bool OpensWindow => false;

    public override Picked? Find(World world, Ray ray, float length)
    {
        Picked? found = null;
        foreach (var archetype in world.Query<PlanetComponentData, Transform>())
        {
            var planets = archetype.Span<PlanetComponentData>();
            var places = archetype.Span<Transform>();
            for (var i = 0; i < planets.Length; i++)
            {
                var (place, radius) = (places[i].Position, planets[i].Reach);
                if (planets[i].IsSlot || ray.Meets(place, radius) is not { } distance || distance > length) continue;
                (found, length) = (new Picked(distance, place, radius, bus => bus.Fire(new PlaceClickSignal(place, IsGround: true))), distance);
            }
        }

        return found;
    }
}
