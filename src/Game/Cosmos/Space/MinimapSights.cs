namespace Quenvell.UI;

/// <summary>Finds what a map of space shows: the regions of the sector, or the planets of the current solar system.</summary>
public sealed class MinimapSights(
    SpaceMediator space, StarburstRegionMediator regions, StarMediator stars, PlanetMediator planets,
    CivilizationMediator civilizations)
{
    /// <summary>Radius of the map of a sector.</summary>
    private const float SectorReach = 11_000;

    /// <summary>Smallest radius of the map of a solar system, with room for three orbits.</summary>
    private const float SystemReach = 3 * PlanetUtilsSystem.DistanceBetweenPlanets;

    /// <summary>Share of the map that the outermost orbit takes.</summary>
    private const float Filling = 0.85f;

    /// <summary>Adds everything on the map to the list.</summary>
    /// <returns>The centre of the map and its radius.</returns>
    public (Vector3 Middle, float Reach) Find(List<MinimapDot> found)
    {
        if (space.GetCurrentSolarSystem() is { } system && stars.GetDataFromSave(system) is { } star)
            return (star.StarPosition, AddSystem(star, found) / Filling);
        foreach (var region in regions.GetDataFromSave()) found.Add(DotOf(region));
        return (Vector3.Zero, SectorReach);
    }

    /// <summary>Regions that the player has begun stand out from free ones.</summary>
    private MinimapDot DotOf(StarburstRegionData region) => region.WorldPosition == Vector3.Zero
        ? new MinimapDot(region.WorldPosition, new NamedSprite("galaxy"), 34, Palette.Gold, TellTowns(region) ?? "home")
        : region.StarburstRegionState == StarburstRegionStateEnum.Center
            ? new MinimapDot(region.WorldPosition, new NamedSprite("ring"), 14, Palette.Muted, "free")
            : new MinimapDot(region.WorldPosition, new NamedSprite("galaxy"), 26, Palette.Pink, TellTowns(region) ?? "yours");

    private string? TellTowns(StarburstRegionData region)
    {
        var count = 0;
        foreach (var town in civilizations.GetDataFromSave())
        {
            if (planets.GetDataFromSave(town.UID) is { } planet && stars.IsAround(region.UID, planet)) count++;
        }

        return count == 0 ? null : count == 1 ? "1 town" : $"{count} towns";
    }

    /// <summary>Returns the distance of the outermost planet, but at least the smallest radius of the map.</summary>
    private float AddSystem(StarData star, List<MinimapDot> found)
    {
        found.Add(new MinimapDot(star.StarPosition, new NamedSprite("star"), 30, Palette.Gold));
        var reach = SystemReach;
        foreach (var planet in planets.GetDataFromSave())
        {
            if (planet.ParentUID != star.StarUID || planets.GetCurrentPlanetPosition(planet.UID) is not { } place) continue;
            found.Add(planet.IsSlot
                ? new MinimapDot(place, new NamedSprite("planet"), 18, Palette.Muted, "free")
                : new MinimapDot(place, new NamedSprite("planet"), 24, Palette.Cyan, $"{PlanetUtils.GetPlanetSymbolByOrbit(planet.Orbit)}"));
            reach = Math.Max(reach, Vector3.Distance(place, star.StarPosition));
        }

        return reach;
    }
}

/// <param name="IsGoal">Whether a press on the dot flies the player there.</param>
public readonly record struct MinimapDot(Vector3 Place, Sprite Sprite, float Size, Colour Colour, string Name = "", bool IsGoal = true);
