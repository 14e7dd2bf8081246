namespace Quenvell.Game;

public sealed class CivilizationMediator(Lazy<CivilizationManager> civilizations, CivilizationsSO settings)
{
    /// <summary>Returns the list itself, not a copy.</summary>
    public List<CivilizationData> GetDataFromSave() => civilizations.Value.GetDataFromSave();

    /// <summary>Returns the civilization on the planet with this id, or null.</summary>
    public CivilizationData? GetDataFromSave(string uid) => civilizations.Value.GetDataFromSave(uid);

    /// <summary>Whether every people has a town.</summary>
    public bool AreAllMet => CountPeoples() == GetCivilizationSettings().Count;

    /// <summary>Several towns of the same people count once.</summary>
    public int CountPeoples()
    {
        var peoples = 0;
        foreach (var people in settings.Civilizations.Keys) if (HasTown(people)) peoples++;
        return peoples;
    }

    public Dictionary<CivilizationTypeEnum, CivilizationSO> GetCivilizationSettings() => settings.Civilizations;

    /// <summary>Returns a people whose towns give this resource to the player as they grow, or null.</summary>
    public CivilizationSO? FindGiver(ResourceTypeEnum resource) =>
        settings.Civilizations.Values.FirstOrDefault(kind => kind.Gifts.Exists(gift => gift.ContainsKey(resource)));

    /// <summary>Returns a people that asks for this resource, either in a wish or as the price for settling. Null if there is none.</summary>
    public CivilizationSO? FindWho(ResourceTypeEnum resource)
    {
        var towns = GetDataFromSave().CountBy(static town => town.CivilizationType).ToDictionary();
        return settings.Civilizations.Where(kind => AsksFor(kind.Value.CivilizationElementDataArray[0], towns.GetValueOrDefault(kind.Key)))
            .OrderBy(static kind => kind.Value.Level).Select(static kind => kind.Value).FirstOrDefault();

        bool AsksFor(CivilizationElementData level, int count) => count == 0
            ? level.ResourcesUpgrade.ContainsKey(resource)
            : Enumerable.Range(0, count).Any(town => level.WishesOf(town, out _).Exists(wish => wish.Stage == 0 && wish.DeliveryResourceType == resource));
    }

    /// <summary>Returns what the people want to do in their next town, or an empty text.</summary>
    public string FindPlan(CivilizationSO people) =>
        people.CivilizationElementDataArray[0].PlanOf(GetDataFromSave().Count(town => settings.Civilizations[town.CivilizationType] == people));

    public bool HasTown(CivilizationTypeEnum people) =>
        GetDataFromSave().Find(people, static (town, people) => town.CivilizationType == people) is not null;
}
