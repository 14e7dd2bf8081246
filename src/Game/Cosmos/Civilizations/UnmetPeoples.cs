namespace Quenvell.Game;

/// <summary>
/// Knows the kinds of peoples that live nowhere yet, and what would bring them. While a mission asks for more towns, those whom the player knows may found
/// another one.
/// </summary>
public sealed class UnmetPeoples(
    CivilizationMediator civilizations, CivilizationConditions conditions, PlanetManager planets, BlueprintMediator blueprints, ResourcesMediator wallet,
    QuestManager quests)
{
    private KeyValuePair<CivilizationTypeEnum, CivilizationSO>[]? _byLevel;

    private bool MayKnownCome => quests.Counts(MissionTypeEnum.CreateCivilization);

    /// <summary>The mission that asks for another people, and after the last quest what is left to do; nothing when nobody is wanted.</summary>
    public string WantedBy => quests.FindOpen(MissionTypeEnum.CreateCivilization)?.MissionTitle ?? (quests.IsStoryTold ? LooseEndProgress.Peoples : "");

    /// <summary>Strangers come first, and of them those that come to less experienced players.</summary>
    public IEnumerable<CivilizationSO> FindAll() => MayKnownCome ? FindStrangers().Concat(ByLevel(isMet: true)) : FindStrangers();

    /// <summary>Those who live nowhere yet.</summary>
    public IEnumerable<CivilizationSO> FindStrangers() => ByLevel(isMet: false);

    /// <summary>Who is wanted on a planet: who would come at once, or else the first who would like it there.</summary>
    public CivilizationSO? FindWanted(PlanetData planet) => WantedBy.Length == 0 ? null :
        FindAll().Where(kind => WouldLiveOn(kind, planet)).OrderByDescending(IsPaid).FirstOrDefault();

    /// <summary>What one of them asks for, and how much of it the player has.</summary>
    public string TellWishes(CivilizationSO kind)
    {
        var price = kind.CivilizationElementDataArray[0].ResourcesUpgrade
            .Select(cost => $"{NumberUtils.ToShortScale(wallet.ReturnResourceValue(cost.Key))}/{cost.Value} {NameOf(cost.Key)}");
        var place = planets.GetDataFromSave().Find(planet => WouldLiveOn(kind, planet)) is { } home ? planets.GetFullName(home) : conditions.TellPlace(kind);
        return $"{kind.Name} would come for {string.Join(" and ", price)}, to {place}.";
    }

    /// <summary>One of them would live there, and the player can pay what it asks for.</summary>
    public bool CanCome(PlanetData planet) => CanCome(planet, MayKnownCome);

    /// <summary>The same for a people that lives nowhere yet.</summary>
    public bool CanStrangersCome(PlanetData planet) => CanCome(planet, orKnown: false);

    /// <summary>The same for any people, also one that lives elsewhere already.</summary>
    public bool CanAnybodyCome(PlanetData planet) => CanCome(planet, orKnown: true);

    /// <summary>"Settlers want 20 more H₂S": what the least demanding people that would live there still lacks.</summary>
    public string TellMissing(PlanetData planet)
    {
        foreach (var kind in ByLevel(isMet: false).Concat(ByLevel(isMet: true)).Where(kind => WouldLiveOn(kind, planet)))
        {
            foreach (var (resource, amount) in kind.CivilizationElementDataArray[0].ResourcesUpgrade)
            {
                var missing = amount - wallet.ReturnResourceValue(resource);
                if (missing > 0) return $"Settlers want {Math.Ceiling(missing)} more {NameOf(resource)}";
            }
        }

        return "Nobody would like it here yet";
    }

    public bool WouldLiveOn(CivilizationSO kind, PlanetData planet) =>
        planet.CurrentPlanetState == PlanetStateEnum.Production && civilizations.GetDataFromSave(planet.UID) is null
        && conditions.AreMet(kind, planet);

    /// <summary>As on the machine that makes it.</summary>
    private string NameOf(ResourceTypeEnum resource) =>
        blueprints.FindRecipe(resource)?.DisplayName.ToLowerInvariant()
        ?? (resource == ResourceTypeEnum.StarCore ? "star cores" : ResourceTexts.NameOf(resource));

    private IEnumerable<CivilizationSO> ByLevel(bool isMet)
    {
        _byLevel ??= [.. civilizations.GetCivilizationSettings().OrderBy(static kind => kind.Value.Level)];
        foreach (var (type, kind) in _byLevel) if (IsMet(type) == isMet) yield return kind;
    }

    private bool CanCome(PlanetData planet, bool orKnown)
    {
        foreach (var (type, kind) in civilizations.GetCivilizationSettings())
            if ((orKnown || !IsMet(type)) && IsPaid(kind) && WouldLiveOn(kind, planet)) return true;
        return false;
    }

    private bool IsMet(CivilizationTypeEnum type)
    {
        foreach (var people in civilizations.GetDataFromSave()) if (people.CivilizationType == type) return true;
        return false;
    }

    private bool IsPaid(CivilizationSO kind)
    {
        foreach (var (resource, amount) in kind.CivilizationElementDataArray[0].ResourcesUpgrade)
            if (wallet.ReturnResourceValue(resource) < amount) return false;
        return true;
    }
}
