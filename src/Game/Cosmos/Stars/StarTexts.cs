namespace Quenvell.UI;

/// <summary>Names for stars and their states in labels and billboards.</summary>
public static class StarTexts
{
    public static string ShortName(StructureTypeEnum star) => star switch
    {
        StructureTypeEnum.StarPopulationIII => "Star pop III",
        StructureTypeEnum.StarPopulationIIBlueStraggler => "Star pop II",
        _ => "Star",
    };

    /// <summary>Returns the remnant of the star, or its state if there is none.</summary>
    public static string Stage(StarData star) => star switch
    {
        { SupernovaRemnantType: StructureTypeEnum.None, CurrentStarState: StarStateEnum.SupernovaRemnant } => "Dust Cloud",
        { SupernovaRemnantType: not StructureTypeEnum.None } =>
            StringUtils.ToReadableFormatWithSpaces($"{star.SupernovaRemnantType}"),
        _ => StringUtils.ToReadableFormatWithSpaces($"{star.CurrentStarState}"),
    };
}
