namespace Quenvell.Game.ECS;

/// <summary>
/// A planet or the free orbit of the solar system that is shown. The rings, the town and some space around them belong to it, since a moving planet is easy to
/// miss. If a click is close to several planets, the nearest one gets it.
/// </summary>
internal sealed record PickablePlanet : Pickable
{
    /// <summary>Radius of a planet with its rings and its town, relative to its own radius.</summary>
    private const float Whole = 1.8f;

    private const float Surroundings = 40;

    /// <summary>Clicks this close to the star belong to the star.</summary>
    private const float StarRadius = 60;

    public override bool OpensWindow => false;

    /// <summary>The length of the ray doesn't matter, because the camera stands far away from a solar system with many planets.</summary>
    public override Picked? Find(World world, Ray ray, float length)
    {
        Picked? found = null;
        var nearest = 1f;
        foreach (var (planet, ground) in world.Query<PlanetComponentData, Transform>().Each<PlanetComponentData, Transform>())
        {
            var place = ground.Position;
            var distance = Vector3.Distance(ray.Origin, place);
            var radius = planet.IsSlot ? PlanetsView.SlotRadius : Whole * planet.PlanetRadius * PlanetsView.EnlargementAt(distance);
            var aside = ray.PassesBy(place);
            var part = aside / (radius + Surroundings);
            if (part > Math.Min(nearest, ray.PassesBy(planet.Centre) / StarRadius)) continue;
            nearest = part;
            var click = new PlanetClickSignal(planet.Planet, ray.AtHeight(0) ?? place, IsHit: aside < radius);
            found = new Picked(distance, place, radius, bus => bus.Fire(click));
        }

        return found;
    }
}
