namespace Quenvell.Game;

/// <summary>Draws a planet with its orbit and its town as the player sees them from far above.</summary>
public sealed class DistantPlanetPainter(
    PlanetManager planets, CivilizationMediator civilizations, TownStages stages, PlanetPainter painter, OrbitPainter orbits, StarPainter starPainter,
    SettlementPainter settlements, RenderAssets assets)
{
    private const float Radius = 32;
    private const float GasRadius = 44;

    /// <summary>Half the width of the light along the orbit of a camp, and how much wider it is for a metropolis. In pixels.</summary>
    private const float CampLight = 4, GrownLight = 9;

    /// <summary>Brightness of the light along the orbit of a metropolis, in a near view and when the camera sees the whole galaxy.</summary>
    private const float CloseLight = 0.16f, FarLight = 0.8f;

    /// <summary>Largest share of the distance between two orbits that the light along one of them fills on each side.</summary>
    private const float MostOfGap = 0.32f;

    /// <summary>Brightness of a town's glow in a near view, as a share of that in the view of the whole galaxy. There it would hide the town.</summary>
    private const float CloseGlow = 0.28f;

    /// <summary>Least radius of a town's glow, relative to the distance of the camera.</summary>
    private const float LeastGlow = 0.007f;

    /// <summary>Largest number of ships on each side of an orbit.</summary>
    private const int MostShips = 7;

    /// <summary>Empty orbits are dim, so that the player sees from far away where peoples live.</summary>
    private static readonly Vector3 OrbitColour = new(0.12f, 0.18f, 0.34f);

    private readonly Material _glow = assets.Material("Particles/Glow");

    /// <param name="orbit">Radius of the orbit.</param>
    /// <param name="angle">Where the planet is on its orbit.</param>
    public void Draw(Frame frame, PlanetData planet, StarData star, float orbit, float angle)
    {
        if (!frame.View.Sees(star.StarPosition, orbit + GasRadius)) return;
        var place = star.StarPosition + Bearing.At(angle) * orbit;
        var radius = planet.PlanetGroupType == PlanetGroupTypeEnum.PlanetGas ? GasRadius : Radius;
        var people = civilizations.GetDataFromSave(planet.UID);
        var (type, growth) = people is null ? default : (people.CivilizationType, stages.GrowthOf(people));
        if (people is not null) DrawTown(frame, star.StarPosition, orbit, place, radius, settlements.LightOf(type), growth);
        orbits.DrawOrbit(frame, star.StarPosition, orbit, people is null ? OrbitColour : settlements.LightOf(type), angle);
        var drawn = DrawnPlanet.Of(planet, place, radius) with { Lamps = settlements.LampsOf(type, growth), Youth = 1 - planets.GetBuiltPart(planet) };
        painter.Draw(frame, drawn, star.StarPosition, starPainter.LightOf(star.SupernovaRemnantType, star.StarPosition));
        settlements.Draw(frame, place, radius, type, growth);
    }

    /// <summary>Draws the light of a town and its ships, which grow with each stage.</summary>
    private void DrawTown(Frame frame, Vector3 star, float orbit, Vector3 place, float radius, Vector3 colour, float growth)
    {
        var far = HomeGalaxyPainter.ShareIn(frame.View);
        var strength = 0.25f + 0.75f * growth;
        var light = strength * float.Lerp(CloseLight, FarLight, far);
        var gap = PlanetUtilsSystem.DistanceBetweenSimplifiedPlanets / OrbitPainter.PixelAt(frame.View.Depth(star));
        var width = Math.Min(CampLight + GrownLight * growth, MostOfGap * gap);
        orbits.DrawTraffic(frame, star, orbit, colour, light, width, 1 + (int)(MostShips * growth));
        var glow = Math.Max(radius * 1.6f, Vector3.Distance(place, frame.View.Position) * LeastGlow) * (0.7f + 0.6f * growth);
        frame.Add(_glow, Instance.Sprite(place, glow, colour, strength * float.Lerp(CloseGlow, 1, far)));
    }
}
