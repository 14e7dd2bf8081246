namespace Quenvell.Game;

/// <summary>Knows the kinds of peoples that live nowhere yet, and what would bring them.</summary>
public sealed class UnmetPeoples(CivilizationMediator civilizations, CivilizationConditions conditions, ResourcesMediator wallet)
{
    /// <summary>The one that comes to the least experienced player; empty when all are there.</summary>
    public string TellNext()
    {
        if (civilizations.GetCivilizationSettings().Where(kind => !IsMet(kind.Key)).Select(static kind => kind.Value).MinBy(static kind => kind.Level) is not { } next) return "";
        var price = next.CivilizationElementDataArray[0].ResourcesUpgrade
            .Select(static cost => cost.Key == ResourceTypeEnum.StarCore ? $"{cost.Value} star cores" : $"{cost.Value} {ResourceTexts.NameOf(cost.Key)}");
        return $"{next.Name} would come for {string.Join(" and ", price)}, to {conditions.TellPlace(next)}.";
    }

    /// <summary>One of them would live there, and the player can pay what it asks for.</summary>
    public bool CanCome(PlanetData planet)
    {
        if (planet.CurrentPlanetState != PlanetStateEnum.Production) return false;
        foreach (var (type, kind) in civilizations.GetCivilizationSettings())
        {
            if (!IsMet(type) && IsPaid(kind) && conditions.Find(kind, planet).All(static condition => condition.IsMet)) return true;
        }

        return false;
    }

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
