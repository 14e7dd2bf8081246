namespace Quenvell.Game;

/// <summary>
/// Knows the kinds of peoples that live nowhere yet, and what would bring them. While a mission asks for more towns and no stranger is on his way, those whom
/// the player knows may found another one.
/// </summary>
public sealed class UnmetPeoples(
    CivilizationMediator civilizations, CivilizationConditions conditions, PlanetManager planets, BlueprintMediator blueprints, ResourcesMediator wallet,
    PriceOutlook outlook, QuestManager quests)
{
    private KeyValuePair<CivilizationTypeEnum, CivilizationSO>[]? _byLevel;

    private bool MayKnownCome => quests.Counts(MissionTypeEnum.CreateCivilization) && FindNext() is null;

    /// <summary>The mission that asks for another people, and after the last quest what is left to do; nothing when nobody is wanted.</summary>
    public string WantedBy => quests.FindOpen(MissionTypeEnum.CreateCivilization)?.MissionTitle ?? (quests.IsStoryTold ? LooseEndProgress.Peoples : "");

    /// <summary>Strangers come first, and of them those that come to less experienced players.</summary>
    public IEnumerable<CivilizationSO> FindAll() => MayKnownCome ? FindStrangers().Concat(ByLevel(isMet: true)) : FindStrangers();

    /// <summary>Those who live nowhere yet.</summary>
    public IEnumerable<CivilizationSO> FindStrangers() => ByLevel(isMet: false);

    /// <summary>The stranger who moves in next: what he asks for is there, or comes in by itself. Null while nobody is on his way.</summary>
    public Arrival? FindNext()
    {
        var next = (Arrival?)null;
        foreach (var kind in FindStrangers())
        {
            var seconds = SecondsTo(kind);
            if (double.IsFinite(seconds) && (next is null || seconds < next.SecondsLeft) && FindHome(kind) is { } home) next = new(kind, home, seconds);
        }

        return next;
    }

    /// <summary>
    /// The stranger who would like it on a planet: who can come now, else who would have no other home, else who can come first. Null if it suits none.
    /// </summary>
    /// <param name="planet">Where somebody shall live.</param>
    /// <param name="isMet">The same of those whom the player knows.</param>
    public CivilizationSO? FindGuest(PlanetData planet, bool isMet = false) => ByLevel(isMet).Where(kind => WouldLiveOn(kind, planet))
        .MinBy(kind => (!IsPaid(kind), planets.GetDataFromSave().Exists(other => other != planet && WouldLiveOn(kind, other)), SecondsTo(kind)));

    /// <summary>Whom a mission wants on a planet: a stranger if it suits one, whatever he still asks for.</summary>
    public CivilizationSO? FindWanted(PlanetData planet) =>
        WantedBy.Length == 0 ? null : FindGuest(planet) ?? (MayKnownCome ? FindGuest(planet, isMet: true) : null);

    /// <summary>
    /// Whom the player should see first on a planet: a stranger if it suits one. Unless a mission wants him, who can come now goes before who can't.
    /// </summary>
    /// <param name="planet">Where somebody shall live.</param>
    /// <param name="isForKnown">He has come to let those whom he knows found another town.</param>
    public CivilizationSO? FindFirstInSight(PlanetData planet, bool isForKnown = false)
    {
        var (stranger, known) = (isForKnown ? null : FindGuest(planet), FindGuest(planet, isMet: true));
        var isKnownReady = known is not null && IsPaid(known) && WantedBy.Length == 0;
        return stranger is null || (isKnownReady && !IsPaid(stranger)) ? known : stranger;
    }

    /// <summary>What strangers would lose if a people that the player knows founded another town on a planet. Nothing if nobody minds.</summary>
    public string TellLoss(CivilizationSO known, PlanetData planet)
    {
        if (FindNext() is { Kind: var next } && !CanPayAfter(known, next)) return $"{next.Name} would come later";
        return FindGuest(planet) is { } stranger ? $"{stranger.Name} could live here instead" : "";
    }

    /// <summary>What one of them asks for, and how much of it the player has.</summary>
    public string TellWishes(CivilizationSO kind)
    {
        var home = FindHome(kind);
        if (home is not null && IsPaid(kind)) return $"{kind.Name} are at the door. They would settle on {planets.GetFullName(home)}.";
        var price = PriceOf(kind)
            .Select(cost => $"{NumberUtils.ToShortScale(wallet.ReturnResourceValue(cost.Key))}/{cost.Value} {NameOf(cost.Key)}");
        return $"{kind.Name} want {string.Join(", ", price)} and {(home is null ? conditions.TellPlace(kind) : planets.GetFullName(home))}.";
    }

    /// <summary>One of them would live there, and the player can pay what it asks for.</summary>
    public bool CanCome(PlanetData planet) => CanStrangersCome(planet) || (CanAnybodyCome(planet) && MayKnownCome);

    /// <summary>A people that lives nowhere yet would settle there, and the player can pay what it asks for.</summary>
    public bool CanStrangersCome(PlanetData planet) => CanCome(planet, orKnown: false);

    /// <summary>Any people would settle there, also one that lives elsewhere already, and the player can pay what it asks for.</summary>
    public bool CanAnybodyCome(PlanetData planet) => CanCome(planet, orKnown: true);

    /// <summary>"Settlers want 20 more H₂S": what the least demanding people that would live there still lacks.</summary>
    public string TellMissing(PlanetData planet)
    {
        foreach (var kind in ByLevel(isMet: false).Concat(ByLevel(isMet: true)).Where(kind => WouldLiveOn(kind, planet)))
        {
            foreach (var (resource, amount) in PriceOf(kind))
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

    /// <summary>Where one of them would live. Null while there is no such planet.</summary>
    public PlanetData? FindHome(CivilizationSO kind) => planets.GetDataFromSave().Find(planet => WouldLiveOn(kind, planet));

    /// <summary>The planet that still forms where one of them would live. Null if there is none.</summary>
    public PlanetData? FindFormingHome(CivilizationSO kind) => planets.GetDataFromSave()
        .Find(planet => planet.CurrentPlanetState == PlanetStateEnum.Build && conditions.AreMet(kind, planet));

    /// <summary>The planet where one of them would live, and whether there is one.</summary>
    public (string Name, bool IsThere) NamePlanet(CivilizationSO kind) =>
        FindHome(kind) is { } home ? (planets.GetFullName(home), true) : (conditions.NamePlanet(kind), false);

    /// <summary>What it asks for before it comes.</summary>
    public static Dictionary<ResourceTypeEnum, int> PriceOf(CivilizationSO kind) => kind.CivilizationElementDataArray[0].ResourcesUpgrade;

    private double SecondsTo(CivilizationSO kind) => outlook.SecondsToOwn(PriceOf(kind));

    private bool CanPayAfter(CivilizationSO first, CivilizationSO next)
    {
        var taken = PriceOf(first);
        return PriceOf(next).All(cost => !taken.TryGetValue(cost.Key, out var gone) || wallet.ReturnResourceValue(cost.Key) - gone >= cost.Value);
    }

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
        foreach (var (resource, amount) in PriceOf(kind))
            if (wallet.ReturnResourceValue(resource) < amount) return false;
        return true;
    }
}

/// <param name="Kind">Who moves in.</param>
/// <param name="Home">Where.</param>
/// <param name="SecondsLeft">Until the player can pay what they ask for.</param>
public sealed record Arrival(CivilizationSO Kind, PlanetData Home, double SecondsLeft);
