namespace Quenvell.Game;

/// <summary>Shows the planets of a sector from far above, each on its orbit.</summary>
public sealed class SimplifiedPlanetsView : DrawnComponent
{
    private const float Radius = 32;
    private const float GasRadius = 44;

    /// <summary>From far above, planets would hardly seem to move at their own speed.</summary>
    private const float SpeedMultiplier = 4;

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

    private GalaxySectorController _sector = null!;
    private PlanetManager _planets = null!;
    private PlanetsSO _settings = null!;
    private StarMediator _stars = null!;
    private CivilizationMediator _civilizations = null!;
    private PlanetPainter _painter = null!;
    private OrbitPainter _orbits = null!;
    private StarPainter _starPainter = null!;
    private SettlementPainter _settlements = null!;
    private TownStages _stages = null!;
    private Material _glow = null!;

    public void Init(
        GalaxySectorController sector, PlanetManager planets, PlanetsSO settings, StarMediator stars, CivilizationMediator civilizations,
        PlanetPainter painter, OrbitPainter orbits, StarPainter starPainter, SettlementPainter settlements, TownStages stages,
        RenderAssets assets)
    {
        (_sector, _planets, _settings) = (sector, planets, settings);
        (_stars, _civilizations, _painter, _orbits, _starPainter) = (stars, civilizations, painter, orbits, starPainter);
        (_settlements, _stages) = (settlements, stages);
        _glow = assets.Material("Particles/Glow");
    }

    public override void Draw(Frame frame)
    {
        if (_sector.SeenSector is null) return;
        foreach (var planet in _planets.GetDataFromSave())
        {
            if (!planet.IsSlot && _stars.GetDataFromSave(planet.ParentUID) is { } star) Draw(frame, planet, star);
        }
    }

    private void Draw(Frame frame, PlanetData planet, StarData star)
    {
        var remnant = _stars.GetSupernovaRemnantConfigurations().GetValueOrDefault(star.SupernovaRemnantType)?.Radius ?? 0;
        var orbit = PlanetUtilsSystem.CalculateOrbitRadius(remnant, PlanetUtilsSystem.DistanceBetweenSimplifiedPlanets, planet.Orbit);
        if (!frame.View.Sees(star.StarPosition, orbit + GasRadius)) return;
        var own = PlanetUtils.OwnOf(planet);
        var angle = (float)((own * MathF.Tau + _settings.Planets[planet.StructureType].Speed * SpeedMultiplier / orbit * frame.Time) % MathF.Tau);
        var place = star.StarPosition + Bearing.At(angle) * orbit;
        var radius = planet.PlanetGroupType == PlanetGroupTypeEnum.PlanetGas ? GasRadius : Radius;
        var people = _civilizations.GetDataFromSave(planet.UID);
        var (type, growth) = people is null ? default : (people.CivilizationType, _stages.GrowthOf(people));
        if (people is not null) DrawTown(frame, star.StarPosition, orbit, place, radius, _settlements.LightOf(type), growth);
        _orbits.DrawOrbit(frame, star.StarPosition, orbit, people is null ? OrbitColour : _settlements.LightOf(type), angle);
        var drawn = new DrawnPlanet(
            planet.StructureType, place, radius, _settlements.LampsOf(type, growth), 1 - _planets.GetBuiltPart(planet), planet.Category, own);
        _painter.Draw(frame, drawn, star.StarPosition, _starPainter.LightOf(star.SupernovaRemnantType, star.StarPosition));
        _settlements.Draw(frame, place, radius, type, growth);
    }

    /// <summary>Draws the light of a town and its ships, which grow with each stage.</summary>
    private void DrawTown(Frame frame, Vector3 star, float orbit, Vector3 place, float radius, Vector3 colour, float growth)
    {
        var far = HomeGalaxyPainter.ShareIn(frame.View);
        var strength = 0.25f + 0.75f * growth;
        var light = strength * float.Lerp(CloseLight, FarLight, far);
        var gap = PlanetUtilsSystem.DistanceBetweenSimplifiedPlanets / OrbitPainter.PixelAt(frame.View.Depth(star));
        var width = Math.Min(CampLight + GrownLight * growth, MostOfGap * gap);
        _orbits.DrawTraffic(frame, star, orbit, colour, light, width, 1 + (int)(MostShips * growth));
        var glow = Math.Max(radius * 1.6f, Vector3.Distance(place, frame.View.Position) * LeastGlow) * (0.7f + 0.6f * growth);
        frame.Add(_glow, Instance.Sprite(place, glow, colour, strength * float.Lerp(CloseGlow, 1, far)));
    }
}
