namespace Quenvell.Utils;

/// <summary>What follows from the stars that there are.</summary>
public static class StarUtils
{
    /// <summary>How many times its usual price the next star costs.</summary>
    public static int CountCostMultiplier(IReadOnlyCollection<StructureData>? structures, IReadOnlyCollection<StarData>? stars) => 1
        + (stars?.Count(static star => star.StarType != StructureTypeEnum.StarPopulationIII && star.BlackHoleUID is null) ?? 0)
        + (structures?.Count(static star =>
            star is { IsBuilt: true, StructureType: StructureTypeEnum.StarPopulationIIBlueStraggler or StructureTypeEnum.StarPopulationI }) ?? 0);

    /// <summary>It still bends space. A cloud of dust doesn't.</summary>
    public static bool IsStarAlive(StarData star) => star.CurrentStarState switch
    {
        StarStateEnum.None => false,
        StarStateEnum.SupernovaRemnant => star.SupernovaRemnantType != StructureTypeEnum.None,
        _ => true,
    };
}
