namespace Quenvell.Game.ECS;

/// <summary>The box with a town's gift, which hovers over its planet during a celebration.</summary>
internal sealed record PickableTownGift(TownGifts Gifts) : Pickable
{
    /// <summary>Clickable radius relative to half the width of the box, which moves and is small.</summary>
    private const float Surroundings = 2.2f;

    public override bool OpensWindow => false;

    /// <summary>The length of the ray doesn't matter, because the box gets the click even if its planet is nearer to the camera.</summary>
    public override Picked? Find(World world, Ray ray, float length)
    {
        foreach (var (planet, ground) in world.Query<PlanetComponentData, Transform>().Each<PlanetComponentData, Transform>())
        {
            var uid = planet.Planet.UID;
            if (Gifts.SecondsAt(uid) is not { } seconds) continue;
            var enlargement = PlanetsView.EnlargementAt(Vector3.Distance(ray.Origin, ground.Position));
            var (place, halfWidth) = TownGiftPainter.Find(ground.Position, planet.PlanetRadius * enlargement, seconds);
            if (ray.Meets(place, halfWidth * Surroundings) is { } distance)
                return new Picked(distance, place, halfWidth, bus => bus.Fire(new TownGiftClickSignal(uid, place)));
        }

        return null;
    }
}
