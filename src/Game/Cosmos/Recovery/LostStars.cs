namespace Quenvell.Game;

/// <summary>Restores lost stars with their structures and solar systems. A star has a solar system until it becomes a black hole.</summary>
internal sealed class LostStars(
    StarManager stars, StructureManager structures, SolarSystemController systems, StarburstRegionMediator regions, PlanetMediator planets,
    StarConfigurationsSO kinds, SupernovaRemnantConfigurationsSO remnants)
{
    public void RestoreStructures()
    {
        foreach (var star in stars.GetDataFromSave())
        {
            if (structures.GetDataFromSave(star.StarUID) is not null) continue;
            structures.AddElementToSave(new StructureData
            {
                UID = star.StarUID,
                StructureType = IsBlackHole(star) ? StructureTypeEnum.BlackHole : star.StarType,
                ParentUID = star.ParentUID,
                BlackHoleUID = star.BlackHoleUID,
                WorldPosition = star.StarPosition,
                IsBuilt = true,
            });
        }
    }

    public void Restore()
    {
        foreach (var structure in structures.GetDataFromSave())
        {
            if (structure.IsFinished && stars.GetDataFromSave(structure.UID) is null && Recall(structure) is { } star) stars.Add(star);
        }

        foreach (var star in stars.GetDataFromSave())
        {
            if (!IsBlackHole(star)) systems.Add(star.StarUID, star.ParentUID, star.BlackHoleUID, star.StarPosition);
        }
    }

    private static bool IsBlackHole(StarData star) => star.SupernovaRemnantType == StructureTypeEnum.BlackHole;

    /// <summary>Rebuilds the record of a star. A star with planets must be a remnant; one without planets begins its life again.</summary>
    private StarData? Recall(StructureData structure)
    {
        var isBlackHole = structure.StructureType == StructureTypeEnum.BlackHole;
        var starType = isBlackHole ? regions.GetDataFromSave(structure.UID)?.StarType ?? StructureTypeEnum.None : structure.StructureType;
        if (!kinds.Stars.ContainsKey(starType)) return null;
        var remnant = isBlackHole ? StructureTypeEnum.BlackHole : RemnantWithPlanets(structure.UID);
        var isAroundGrown = structure.BlackHoleUID is { } blackHole && regions.GetDataFromSave(blackHole) is { IsFinished: true };
        return new StarData
        {
            StarUID = structure.UID,
            ParentUID = structure.ParentUID ?? GalaxySectorData.FirstUID,
            BlackHoleUID = structure.BlackHoleUID,
            StarType = starType,
            StarPosition = structure.WorldPosition,
            SupernovaRemnantType = remnant,
            CurrentStarState = remnant == StructureTypeEnum.None ? StarStateEnum.Life
                : isAroundGrown ? StarStateEnum.SupernovaRemnantComplete
                : StarStateEnum.SupernovaRemnant,
        };
    }

    /// <summary>Returns the smallest remnant with room for all planets of the star, or None without planets.</summary>
    private StructureTypeEnum RemnantWithPlanets(string star)
    {
        var count = planets.GetDataFromSave().Count(planet => planet.ParentUID == star);
        return count == 0
            ? StructureTypeEnum.None
            : remnants.SupernovaRemnants.OrderBy(static remnant => remnant.Value.OrbitCount).FirstOrDefault(remnant => remnant.Value.OrbitCount >= count).Key;
    }
}
