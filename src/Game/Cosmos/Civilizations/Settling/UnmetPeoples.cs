namespace Quenvell.Game;

/// <summary>
/// Finds the peoples that haven't settled yet, and what would bring them. If a mission asks for more towns and no such people is about to come, peoples with a
/// town may found another one.
/// </summary>
public sealed class UnmetPeoples(
    CivilizationMediator civilizations, CivilizationConditions conditions, FutureHomes homes, PlanetManager planets, BlueprintMediator blueprints,
    ResourcesMediator wallet, PriceOutlook outlook, QuestManager quests, ExperienceManager experience)
{
    private KeyValuePair<CivilizationTypeEnum, CivilizationSO>[]? _byLevel;

    private bool MayKnownCome => AreTownsWanted || (quests.Counts(MissionTypeEnum.CreateCivilization) && FindNext() is null);

    /// <summary>After the last quest, once all peoples have a town, they found another one with each level of the player.</summary>
    private bool AreTownsWanted => quests.IsStoryTold
        && civilizations.GetDataFromSave().Count < CivilizationLooseEnds.CountTowns(experience.CurrentPlayerLevel) && AreAllMet;

    /// <inheritdoc cref="CivilizationMediator.AreAllMet"/>
    public bool AreAllMet => civilizations.AreAllMet;

    /// <summary>Title of the mission that asks for another people, or after the last quest the name of this open goal. Empty if nobody is wanted.</summary>
    public string WantedBy => quests.FindOpen(MissionTypeEnum.CreateCivilization)?.MissionTitle
        ?? (AreTownsWanted ? CivilizationLooseEnds.Towns : quests.IsStoryTold ? CivilizationLooseEnds.Peoples : "");

    /// <summary>
    /// Returns the peoples that haven't settled yet, then those that may found another town. Both are sorted by the level that the player needs.
    /// </summary>
    public IEnumerable<CivilizationSO> FindAll() => MayKnownCome ? FindStrangers().Concat(ByLevel(isMet: true)) : FindStrangers();

    /// <summary>Returns the peoples that haven't settled yet.</summary>
    public IEnumerable<CivilizationSO> FindStrangers() => ByLevel(isMet: false);

    /// <summary>
    /// Returns the next people to settle, if possible a new one. The player has what they ask for, or gets it by their income. Null if there is none.
    /// </summary>
    public Arrival? FindNext()
    {
        var (next, soonest) = ((CivilizationSO?)null, double.PositiveInfinity);
        foreach (var kind in FindStrangers())
        {
            var seconds = SecondsTo(kind);
            if (seconds < soonest && HasHome(kind)) (next, soonest) = (kind, seconds);
        }

        if (next is not null) return FindHome(next) is { } home ? new(next, home, soonest) : null;
        return AreTownsWanted && FindPaidHomes(isMet: true) is [var free, ..] && FindGuest(free, isMet: true) is { } known ? new(known, free, 0) : null;
    }

    /// <summary>
    /// Returns the people that can come soonest to live on the planet. Those that would choose it as their home are preferred. Null if the planet suits none.
    /// </summary>
    /// <param name="isMet">Chooses among the peoples that already have a town, instead of the new ones.</param>
    public CivilizationSO? FindGuest(PlanetData planet, bool isMet = false) =>
        ByLevel(isMet).Where(kind => WouldLiveOn(kind, planet)).MinBy(kind => (FindHome(kind) != planet, SecondsTo(kind)));

    /// <summary>
    /// Returns the people that a mission wants on the planet, if possible a new one, even if the player can't pay for them yet. Null if there is none.
    /// </summary>
    public CivilizationSO? FindWanted(PlanetData planet) =>
        WantedBy.Length == 0 ? null : FindGuest(planet) ?? (MayKnownCome ? FindGuest(planet, isMet: true) : null);

    /// <summary>
    /// Returns the people that the player should see first for a planet: those that a mission wants, or a new people. If no mission wants them, a known people
    /// that can come now goes before a new one that can't.
    /// </summary>
    /// <param name="isForKnown">Whether the player has come so that a known people founds another town.</param>
    public CivilizationSO? FindFirstInSight(PlanetData planet, bool isForKnown = false)
    {
        if (FindWanted(planet) is { } wanted && !(isForKnown && FindStrangers().Contains(wanted))) return wanted;
        var stranger = isForKnown ? null : FindGuest(planet);
        if (stranger is not null && IsPaid(stranger)) return stranger;
        var ready = ByLevel(isMet: true).Where(kind => IsPaid(kind) && WouldLiveOn(kind, planet)).MinBy(kind => FindHome(kind) != planet);
        return ready ?? stranger ?? FindGuest(planet, isMet: true);
    }

    /// <summary>
    /// Tells what new peoples would lose if this one settled on the planet. Empty if they would lose nothing, and for a new people that has no better home.
    /// </summary>
    public string TellLoss(CivilizationSO kind, PlanetData planet)
    {
        var isNew = FindStrangers().Contains(kind);
        if (isNew && FindHome(kind) == planet) return "";
        if (!isNew && !AreTownsWanted && FindNext() is { Kind: var next } && !CanPayAfter(kind, next)) return $"{next.Name} would come later";
        return FindGuest(planet) is { } other && other != kind && FindHome(other) == planet ? $"{other.Name} could live here instead" : "";
    }

    /// <summary>
    /// Returns a new people that would come later if the player paid this price, and what it would lack. Only a people counts for which machines have made
    /// everything or are at work. Null if there is none.
    /// </summary>
    public (CivilizationSO Kind, ResourceTypeEnum Resource)? FindDelayed(Dictionary<ResourceTypeEnum, int> price)
    {
        foreach (var kind in FindStrangers())
        {
            foreach (var (resource, amount) in PriceOf(kind))
            {
                if (!price.TryGetValue(resource, out var cost) || wallet.ReturnResourceValue(resource) - cost >= amount) continue;
                if (conditions.IsLevelMet(kind) && IsMadeFor(kind)) return (kind, resource);
            }
        }

        return null;
    }

    /// <summary>Whether machines have made all that the people wants from them, or are at work on it.</summary>
    public bool IsMadeFor(CivilizationSO kind) => double.IsFinite(
        outlook.SecondsToOwn(PriceOf(kind).Where(cost => blueprints.FindRecipe(cost.Key) is not null).ToDictionary()));

    /// <summary>Tells what a people asks for, and how much of it the player has.</summary>
    public string TellWishes(CivilizationSO kind)
    {
        var home = FindHome(kind);
        if (home is not null && IsPaid(kind)) return $"{kind.Name} are at the door. They would settle on {planets.GetFullName(home)}.";
        var price = PriceOf(kind)
            .Select(cost => $"{NumberUtils.ToShortScale(wallet.ReturnResourceValue(cost.Key))}/{cost.Value} {NameOf(cost.Key)}");
        return $"{kind.Name} want {string.Join(", ", price)} and {(home is null ? conditions.TellPlace(kind) : planets.GetFullName(home))}.";
    }

    /// <summary>Whether a people would settle on the planet now. Peoples that already have a town count only while they may found another one.</summary>
    public bool CanCome(PlanetData planet) => CanStrangersCome(planet) || (CanAnybodyCome(planet) && MayKnownCome);

    /// <summary>Whether a new people would settle on the planet, and the player can pay what they ask for.</summary>
    public bool CanStrangersCome(PlanetData planet) => CanCome(planet, orKnown: false);

    /// <summary>Whether any people would settle on the planet, including those that already have a town, and the player can pay what they ask for.</summary>
    public bool CanAnybodyCome(PlanetData planet) => CanCome(planet, orKnown: true);

    /// <summary>
    /// Tells all that is still missing for the least demanding people that would live on the planet, as in "Settlers want 20 more H₂S and 30 more star
    /// cores".
    /// </summary>
    public string TellMissing(PlanetData planet)
    {
        foreach (var kind in ByLevel(isMet: false).Concat(ByLevel(isMet: true)).Where(kind => WouldLiveOn(kind, planet)))
        {
            var missing =
                from cost in PriceOf(kind)
                let amount = Math.Ceiling(cost.Value - wallet.ReturnResourceValue(cost.Key))
                where amount > 0
                select $"{amount} more {NameOf(cost.Key)}";
            if (missing.ToList() is { Count: > 0 } wanted) return $"Settlers want {StringUtils.ToEnumeration(wanted, wanted.Count)}";
        }

        return "Nobody would like it here yet";
    }

    /// <summary>
    /// Returns the planets where peoples would settle now, one for each people. Peoples that already have a town count only while they may found another one.
    /// </summary>
    public (List<PlanetData> OfStrangers, List<PlanetData> OfKnown) FindOpenHomes()
    {
        var strangers = FindPaidHomes(isMet: false);
        return (strangers, MayKnownCome ? FindPaidHomes(isMet: true) : []);
    }

    public bool WouldLiveOn(CivilizationSO kind, PlanetData planet) => homes.Suits(kind, planet);

    /// <summary>Returns the finished planet where the people would settle, or null.</summary>
    public PlanetData? FindHome(CivilizationSO kind) => homes.Find(kind);

    /// <summary>Returns a planet where the people would live once it is finished, or null.</summary>
    public PlanetData? FindFormingHome(CivilizationSO kind) => planets.GetDataFromSave()
        .Find(planet => planet.CurrentPlanetState == PlanetStateEnum.Build && conditions.AreMet(kind, planet));

    /// <summary>Returns the name of a planet where the people would live. If there is none, returns the kind of planet that they want.</summary>
    public (string Name, bool IsThere) NamePlanet(CivilizationSO kind) =>
        FindHome(kind) is { } home ? (planets.GetFullName(home), true) : (conditions.NamePlanet(kind), false);

    /// <summary>Returns what the people ask for before they settle.</summary>
    public static Dictionary<ResourceTypeEnum, int> PriceOf(CivilizationSO kind) => kind.CivilizationElementDataArray[0].ResourcesUpgrade;

    private bool HasHome(CivilizationSO kind)
    {
        foreach (var planet in planets.GetDataFromSave()) if (WouldLiveOn(kind, planet)) return true;
        return false;
    }

    private List<PlanetData> FindPaidHomes(bool isMet) => homes.FindAll(ByLevel(isMet).Where(IsPaid));

    private double SecondsTo(CivilizationSO kind) => outlook.SecondsToOwn(PriceOf(kind));

    private bool CanPayAfter(CivilizationSO first, CivilizationSO next)
    {
        var taken = PriceOf(first);
        return PriceOf(next).All(cost => !taken.TryGetValue(cost.Key, out var gone) || wallet.ReturnResourceValue(cost.Key) - gone >= cost.Value);
    }

    /// <summary>Returns the name of the resource on the machine that makes it.</summary>
    private string NameOf(ResourceTypeEnum resource) =>
        blueprints.FindRecipe(resource)?.NameInText ?? ResourceTexts.NameOf(resource, 2);

    private IEnumerable<CivilizationSO> ByLevel(bool isMet)
    {
        _byLevel ??= [.. civilizations.GetCivilizationSettings().OrderBy(static kind => kind.Value.Level)];
        foreach (var (type, kind) in _byLevel) if (civilizations.HasTown(type) == isMet) yield return kind;
    }

    private bool CanCome(PlanetData planet, bool orKnown)
    {
        foreach (var (type, kind) in civilizations.GetCivilizationSettings())
            if ((orKnown || !civilizations.HasTown(type)) && IsPaid(kind) && WouldLiveOn(kind, planet)) return true;
        return false;
    }

    private bool IsPaid(CivilizationSO kind) => wallet.CheckIfPlayerHasRequiredResources(PriceOf(kind));
}

/// <param name="SecondsLeft">Seconds until the player can pay what the people ask for.</param>
public sealed record Arrival(CivilizationSO Kind, PlanetData Home, double SecondsLeft);
