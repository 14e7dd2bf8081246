namespace Quenvell.Data;

/// <summary>A civilization and where it can live.</summary>
public sealed class CivilizationSO : IConfigurationAsset
{
    /// <summary>What the player reads first.</summary>
    public string Name { get; set; } = "";

    /// <summary>What the player reads then.</summary>
    public string CivilizationDescription { get; set; } = "";

    /// <summary>The seconds of a cycle.</summary>
    public int ProductionTime { get; set; }

    /// <summary>Its levels.</summary>
    public List<CivilizationElementData> CivilizationElementDataArray { get; set; } = [];

    /// <summary>What its towns give the player with each stage after the first.</summary>
    public List<Dictionary<ResourceTypeEnum, int>> Gifts { get; set; } = [];

    /// <summary>It wants an orbit from the lowest to the highest below, counted from 1.</summary>
    public bool IsLengthCondition { get; set; }

    /// <summary>The lowest orbit.</summary>
    public int MinLengthFromSupernovaRemnant { get; set; } = 1;

    /// <summary>The highest orbit.</summary>
    public int MaxLengthFromSupernovaRemnant { get; set; } = 1;

    /// <summary>It wants the remnant below.</summary>
    public bool IsRequiredSupernovaRemnantCondition { get; set; }

    /// <summary>The remnant.</summary>
    public StructureTypeEnum SupernovaRemnantType { get; set; }

    /// <summary>It wants the planet type below.</summary>
    public bool IsRequiredPlanetCondition { get; set; }

    /// <summary>The planet type.</summary>
    public StructureTypeEnum PlanetType { get; set; }

    /// <summary>It wants the category below.</summary>
    public bool IsPlanetCategoryCondition { get; set; }

    /// <summary>The category, counted from 1.</summary>
    public int CategoryIndex { get; set; }

    /// <summary>It wants the player's level below.</summary>
    public bool IsLevelCondition { get; set; }

    /// <summary>The player's level. Also sorts the choice.</summary>
    public int Level { get; set; }

    /// <summary>It wants the group of planets below.</summary>
    public bool IsPlanetGroupCondition { get; set; }

    /// <summary>The group of planets.</summary>
    public PlanetGroupTypeEnum PlanetGroupType { get; set; }
}
