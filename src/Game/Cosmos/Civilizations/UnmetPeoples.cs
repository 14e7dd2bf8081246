namespace Quenvell.Game;

/// <summary>Knows the kinds of peoples that live nowhere yet, and what would bring them.</summary>
public sealed class UnmetPeoples(CivilizationMediator civilizations, CivilizationConditions conditions, BlueprintMediator blueprints, ResourcesMediator wallet)
{
    /// <summary>Those first that come to less experienced players.</summary>
    public IEnumerable<CivilizationSO> FindAll() =>
        civilizations.GetCivilizationSettings().Where(kind => !IsMet(kind.Key)).Select(static kind => kind.Value).OrderBy(static kind => kind.Level);

    /// <summary>What one of them asks for, and how much of it the player has.</summary>
    public string TellWishes(CivilizationSO kind)
    {
        var price = kind.CivilizationElementDataArray[0].ResourcesUpgrade
            .Select(cost => $"{NumberUtils.ToShortScale(wallet.ReturnResourceValue(cost.Key))}/{cost.Value} {NameOf(cost.Key)}");
        return $"{kind.Name} would come for {string.Join(" and ", price)}, to {conditions.TellPlace(kind)}.";
    }

    /// <summary>One of them would live there, and the player can pay what it asks for.</summary>
    public bool CanCome(PlanetData planet)
    {
        foreach (var (type, kind) in civilizations.GetCivilizationSettings()) if (!IsMet(type) && IsPaid(kind) && WouldLiveOn(kind, planet)) return true;
        return false;
    }

    public bool WouldLiveOn(CivilizationSO kind, PlanetData planet) =>
        planet.CurrentPlanetState == PlanetStateEnum.Production && civilizations.GetDataFromSave(planet.UID) is null
        && conditions.Find(kind, planet).All(static condition => condition.IsMet);

    /// <summary>As on the machine that makes it.</summary>
    private string NameOf(ResourceTypeEnum resource) =>
        blueprints.GetBlueprints().FirstOrDefault(blueprint => blueprint.MainProduct == resource)?.DisplayName.ToLowerInvariant()
        ?? (resource == ResourceTypeEnum.StarCore ? "star cores" : ResourceTexts.NameOf(resource));

    private bool IsMet(CivilizationTypeEnum type)
    {
        foreach (var people in civilizations.GetDataFromSave()) if (people.CivilizationType == type) return true;
        return false;
    }

    private bool IsPaid(CivilizationSO kind)
    {
        foreach (var (resource, amount) in kind.CivilizationElementDataArray[0].ResourcesUpgrade) if (wallet.ReturnResourceValue(resource) < amount) return false;
        return true;
    }
}
