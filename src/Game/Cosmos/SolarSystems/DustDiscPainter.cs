namespace Quenvell.Game;

/// <summary>Draws a thin disc of dust around a star, with gaps along the orbits of the planets.</summary>
public sealed class DustDiscPainter(RenderAssets assets)
{
    private readonly Material _disc = assets.Material("SolarSystems/DustDisc");

    /// <param name="light">Colour of the star's light on the dust.</param>
    /// <param name="strength">From 0 to 1, and more while the star still forms.</param>
    /// <param name="firstWay">Radius of the innermost orbit. The others follow at the usual distances.</param>
    public void Draw(Frame frame, Vector3 star, float radius, Vector3 light, float strength, float firstWay)
    {
        var first = firstWay / radius;
        var lanes = StarTraits.Find(star, StarTrait.Lanes);
        var dust = StarTraits.Find(star, StarTrait.Dust);
        var look = new Vector4(first, PlanetUtilsSystem.DistanceBetweenPlanets / radius, lanes, dust);
        frame.Add(_disc, Instance.Mark(star, radius, light, strength, 0, look));
    }
}
