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

    /// <summary>What the people want to do in their second town, in their third and so on, such as "open a theatre".</summary>
    public List<string> Plans { get; set; } = [];

    /// <summary>What the second town of the people wishes for, then the third, and so on.</summary>
    public List<List<CivilizationBasicTaskSO>> LaterTowns { get; set; } = [];

    /// <summary>Returns what the people want to do in a town, such as "open a theatre". Empty for the first town, and if the town is like an earlier one.</summary>
    /// <param name="town">Index of the town among the towns of its people.</param>
    public string PlanOf(int town) => Plans.ElementAtOrDefault(town - 1) ?? "";

    /// <summary>Returns the wishes of a town. If the people has more towns than lists of wishes, the lists begin again.</summary>
    /// <param name="town">Index of the town among the towns of its people.</param>
    /// <param name="round">How often the lists have begun again.</param>
    public List<CivilizationBasicTaskSO> WishesOf(int town, out int round)
    {
        (round, var list) = Math.DivRem(town, LaterTowns.Count + 1);
        return list == 0 ? CivilizationBasicTasksSO : LaterTowns[list - 1];
    }
}
