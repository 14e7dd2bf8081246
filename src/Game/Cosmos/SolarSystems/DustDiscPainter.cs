namespace Quenvell.Game;

/// <summary>
/// Draws the dust that circles a star in fine lanes, lit by it. Planets have swept their ways clean. It lies so thinly that what is
/// before it stays clear.
/// </summary>
public sealed class DustDiscPainter(RenderAssets assets)
{
    private readonly Material _disc = assets.Material("SolarSystems/DustDisc");

    /// <param name="frame">The picture.</param>
    /// <param name="star">Where it is.</param>
    /// <param name="radius">Of the whole disc.</param>
    /// <param name="light">In which the star lets it glow.</param>
    /// <param name="strength">From 0 to 1; more while the star still forms out of it.</param>
    /// <param name="firstWay">How far out the innermost planet circles; the others follow as far apart as they always are.</param>
    public void Draw(Frame frame, Vector3 star, float radius, Vector3 light, float strength, float firstWay)
    {
        var (first, lanes, dust) = (firstWay / radius, StarTraits.Find(star, StarTrait.Lanes), StarTraits.Find(star, StarTrait.Dust));
        var look = new Vector4(first, PlanetUtilsSystem.DistanceBetweenPlanets / radius, lanes, dust);
        frame.Add(_disc, Mesh.Quad, Instance.Mark(star, radius, light, strength, 0, look));
    }
}
