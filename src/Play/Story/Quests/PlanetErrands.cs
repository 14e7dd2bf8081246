namespace Quenvell.Play;

/// <summary>What a player does for planets and their peoples, as steps of a script. He tries all kinds, the newest to him first.</summary>
internal sealed class PlanetErrands(PlayView view, bool invests)
{
    private const int CoresForPeople = 190;

    private readonly SupplyErrands _supply = new(view, invests);
    private readonly SpaceErrands _space = new(view, invests);

    private ResourcesMediator Wallet => view.Get<ResourcesMediator>();

    private List<PlanetData> Planets => view.Get<PlanetMediator>().GetDataFromSave();

    private List<CivilizationData> Peoples => view.Get<CivilizationMediator>().GetDataFromSave();

    private bool IsMixing => view.Get<Machines>()[StructureTypeEnum.MixerStructure].InProduction is not null;

    /// <summary>On the first free orbit; where there is none, a star has to end first.</summary>
    public string BuildPlanet()
    {
        if (FindOrbit() is not { } orbit) return _space.TendStars();
        var designs = Designs().ToList();
        return designs.Where(CanPay).MinBy(design => CountOf(design.Type)) is { } design ? Build(orbit, design) : _supply.Bring(designs[0].Price, "");
    }

    /// <summary>A planet that brings what he lacks, if he can have it at once.</summary>
    public string? BuildSource(ResourceTypeEnum resource) => FindOrbit() is { } orbit && Designs().FirstOrDefault(design => design.Brings(resource) && CanPay(design)) is { } source
        ? Build(orbit, source)
        : null;

    /// <summary>Those he has fewest of. Each wants its own planet, its own air, and a builder with some experience.</summary>
    public string Settle()
    {
        var conditions = view.Get<CivilizationConditions>();
        var homes = Planets.Where(planet => planet.CurrentPlanetState == PlanetStateEnum.Production && view.Get<CivilizationMediator>().GetDataFromSave(planet.UID) is null).ToList();
        var settlers = view.Get<CivilizationsSO>().Civilizations
            .Select(kind => (kind.Key, Kind: kind.Value, Home: homes.Find(planet => conditions.Find(kind.Value, planet).All(static wish => wish.IsMet))))
            .Where(static settlers => settlers.Home is not null)
            .OrderBy(settlers => Peoples.Count(people => people.CivilizationType == settlers.Key)).ThenBy(static settlers => settlers.Kind.Level).ToList();
        if (settlers.Count == 0) return BuildPlanet();
        var (_, next, home) = settlers.Find(settlers => Wallet.CheckIfPlayerHasRequiredResources(PriceOf(settlers.Kind))) is { Home: not null } ready ? ready : settlers[0];
        return _supply.Bring(PriceOf(next), _space.In(home!.ParentUID, $"fly to planet {home.UID}; press ButtonCivilization; wait 0.6; pick {next.Name}"));
    }

    /// <summary>What he can give, or else what they ask for; where all have enough for today, one more people will want something.</summary>
    public string Deliver()
    {
        var civilizations = view.Get<CivilizationManager>();
        var asked = Peoples.SelectMany(people => civilizations.GetLevel(people)!.CivilizationBasicTasksSO.Index()
            .Where(task => !CivilizationManager.IsDelivered(people, task.Index)).Select(task => (People: people, task.Item))).ToList();
        if (asked.Count == 0) return Settle();
        var (giver, task) = asked.MaxBy(asked => Wallet.ReturnResourceValue(asked.Item.DeliveryResourceType) / asked.Item.Value);
        var price = new Dictionary<ResourceTypeEnum, int> { [task.DeliveryResourceType] = task.Value };
        if (!Wallet.CheckIfPlayerHasRequiredResources(price) && IsMixing) return Settle(); // He doesn't stand beside the mixer.
        return _supply.Bring(price, _space.In(giver.ParentUID, $"fly to planet {giver.UID}; press ButtonCivilization; wait 0.6; take"));
    }

    private static Dictionary<ResourceTypeEnum, int> PriceOf(CivilizationSO kind) => kind.CivilizationElementDataArray[0].ResourcesUpgrade;

    private PlanetData? FindOrbit() => Planets.Find(static planet => planet.StructureType == StructureTypeEnum.PlanetSlot);

    private int CountOf(StructureTypeEnum kind) => Planets.Count(planet => planet.StructureType == kind);

    /// <summary>Peoples cost star cores too, and are worth more to him than size.</summary>
    private bool CanPay(Design design) =>
        Wallet.CheckIfPlayerHasRequiredResources(design.Price) && (!design.IsLarge || Wallet.ReturnResourceValue(ResourceTypeEnum.StarCore) > CoresForPeople + design.Price[ResourceTypeEnum.StarCore]);

    private string Build(PlanetData orbit, Design design) => _space.In(
        orbit.ParentUID, $"fly to slot; press ConfigurationState; wait 0.6; pick {design.Planet.PlanetTitle}; wait 0.6; {(design.IsLarge ? "enlarge planet; " : "")}press BuildButton");

    /// <summary>All that can be built, the large ones first, since orbits are what runs out.</summary>
    private IEnumerable<Design> Designs() =>
        from isLarge in (bool[])[true, false]
        from kind in view.Get<PlanetsSO>().Planets
        select new Design(kind.Key, kind.Value, isLarge);

    private sealed record Design(StructureTypeEnum Type, PlanetSO Planet, bool IsLarge)
    {
        private PlanetElementData Size => Planet.PlanetElementData[IsLarge ? ^1 : 0];

        /// <summary>Each layer has to be within reach.</summary>
        public Dictionary<ResourceTypeEnum, int> Price { get; } = Planet.PlanetElementData[IsLarge ? ^1 : 0].ListResourcesBuild
            .SelectMany(static layer => layer.Resources).GroupBy(static cost => cost.Key).ToDictionary(static costs => costs.Key, static costs => (int)costs.Max(static cost => cost.Value));

        public bool Brings(ResourceTypeEnum resource) => Size.ResourcesProduction.ContainsKey(resource);
    }
}
