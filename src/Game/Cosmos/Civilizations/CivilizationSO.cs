namespace Quenvell.Data;

/// <summary>A type of civilization and its conditions for a home.</summary>
public sealed class CivilizationSO : IConfigurationAsset
{
    public string Name { get; set; } = "";

    public string CivilizationDescription { get; set; } = "";

    /// <summary>Seconds of a production cycle.</summary>
    public int ProductionTime { get; set; }

    /// <summary>The levels. A <see cref="KardashevScaleEnum"/> is an index into this list.</summary>
    public List<CivilizationElementData> CivilizationElementDataArray { get; set; } = [];

    /// <summary>Whether the planet must have an orbit between the lowest and the highest one below.</summary>
    public bool IsLengthCondition { get; set; }

    /// <summary>Lowest orbit, counted from 1.</summary>
    public int MinLengthFromSupernovaRemnant { get; set; } = 1;

    /// <summary>Highest orbit, counted from 1.</summary>
    public int MaxLengthFromSupernovaRemnant { get; set; } = 1;

    /// <summary>Whether the planet must circle a remnant of the type below.</summary>
    public bool IsRequiredSupernovaRemnantCondition { get; set; }

    public StructureTypeEnum SupernovaRemnantType { get; set; }

    /// <summary>Whether the planet must have the type below.</summary>
    public bool IsRequiredPlanetCondition { get; set; }

    public StructureTypeEnum PlanetType { get; set; }

    /// <summary>Whether the planet must have the size below.</summary>
    public bool IsPlanetCategoryCondition { get; set; }

    /// <summary>Size of the planet, counted from 1.</summary>
    public int CategoryIndex { get; set; }

    /// <summary>Whether the player must have reached the level below.</summary>
    public bool IsLevelCondition { get; set; }

    /// <summary>Level of the player. Civilizations are also sorted by it.</summary>
    public int Level { get; set; }

    /// <summary>Whether the planet must belong to the group below.</summary>
    public bool IsPlanetGroupCondition { get; set; }

    public PlanetGroupTypeEnum PlanetGroupType { get; set; }
}
