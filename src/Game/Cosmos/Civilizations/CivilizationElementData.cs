namespace Quenvell.Data;

public sealed class CivilizationElementData
{
    /// <summary>Price of this level. The player pays for the first one when the civilization settles.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesUpgrade { get; set; } = [];

    /// <summary>What each production cycle uses up.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesRequired { get; set; } = [];

    /// <summary>What each production cycle yields.</summary>
    public Dictionary<ResourceTypeEnum, int> ResourcesProduction { get; set; } = [];

    /// <summary>Wishes that the player can grant.</summary>
    public List<CivilizationBasicTaskSO> CivilizationBasicTasksSO { get; set; } = [];
}
