namespace Quenvell.Utils;

public static class StarUtils
{
    /// <summary>Returns the factor by which the next star costs more than usual.</summary>
    public static int CountCostMultiplier(List<StructureData> structures, List<StarData> stars)
    {
        var multiplier = 1;
        foreach (var star in stars)
        {
            if (star.StarType != StructureTypeEnum.StarPopulationIII && star.BlackHoleUID is null) multiplier++;
        }

        foreach (var site in structures)
        {
            if (site is { IsBuilt: true, StructureType: StructureTypeEnum.StarPopulationIIBlueStraggler or StructureTypeEnum.StarPopulationI }) multiplier++;
        }

        return multiplier;
    }

    /// <summary>Whether the star or its remnant bends space. A cloud of dust doesn't.</summary>
    public static bool IsStarAlive(StarData star) => star.CurrentStarState switch
    {
        StarStateEnum.None => false,
        StarStateEnum.SupernovaRemnant => star.SupernovaRemnantType != StructureTypeEnum.None,
        _ => true,
    };
}
