namespace Quenvell.Game;

/// <summary>What others may ask about civilizations.</summary>
public sealed class CivilizationMediator(Lazy<CivilizationManager> civilizations, CivilizationsSO settings)
{
    /// <summary>The live list.</summary>
    public List<CivilizationData> GetDataFromSave() => civilizations.Value.GetDataFromSave();

    /// <summary>The one on a planet, by whose UID it goes.</summary>
    public CivilizationData? GetDataFromSave(string uid) => civilizations.Value.GetDataFromSave(uid);

    /// <summary>Who has several towns is one people.</summary>
    public int CountPeoples() => GetDataFromSave().DistinctBy(static town => town.CivilizationType).Count();

    public Dictionary<CivilizationTypeEnum, CivilizationSO> GetCivilizationSettings() => settings.Civilizations;

    /// <summary>Whose towns give some of a resource away as they grow.</summary>
    public CivilizationSO? FindGiver(ResourceTypeEnum resource) =>
        settings.Civilizations.Values.FirstOrDefault(kind => kind.Gifts.Exists(gift => gift.ContainsKey(resource)));

    /// <summary>What those who live somewhere like to be given.</summary>
    public IEnumerable<(CivilizationSO People, ResourceTypeEnum Resource)> FindWishes() =>
        from kind in GetDataFromSave().Select(static people => people.CivilizationType).Distinct()
        let people = settings.Civilizations[kind]
        from wish in people.CivilizationElementDataArray[0].CivilizationBasicTasksSO
        select (people, wish.DeliveryResourceType);

    /// <summary>Who asks for a resource: whoever lives somewhere with a wish, others before they settle.</summary>
    public CivilizationSO? FindWho(ResourceTypeEnum resource)
    {
        var settled = GetDataFromSave().Select(static people => people.CivilizationType).ToHashSet();
        return settings.Civilizations.Where(kind => AsksFor(kind.Value.CivilizationElementDataArray[0], settled.Contains(kind.Key)))
            .OrderBy(static kind => kind.Value.Level).Select(static kind => kind.Value).FirstOrDefault();

        bool AsksFor(CivilizationElementData level, bool isSettled) => isSettled
            ? level.CivilizationBasicTasksSO.Exists(wish => wish.DeliveryResourceType == resource)
            : level.ResourcesUpgrade.ContainsKey(resource);
    }
}
