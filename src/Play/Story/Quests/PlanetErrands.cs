namespace Quenvell.Play;

/// <summary>Scripts for planets and their civilizations. The player tries all kinds, beginning with those they have the fewest of.</summary>
internal sealed class PlanetErrands(PlayView view, bool invests)
{
    private const int CoresForPeople = 190;
    private const double Plenty = 1.5;

    private readonly SupplyErrands _supply = new(view, invests);
    private readonly SpaceErrands _space = new(view, invests);

    private ResourcesMediator Wallet => view.Get<ResourcesMediator>();

    private List<PlanetData> Planets => view.Get<PlanetMediator>().GetDataFromSave();

    private List<CivilizationData> Peoples => view.Get<CivilizationMediator>().GetDataFromSave();

    private bool IsMixing => view.Get<Machines>()[StructureTypeEnum.MixerStructure].InProduction is not null;

    /// <summary>Builds the planet that a new people waits for, or any planet on the first free orbit. Without an orbit, a star has to end first.</summary>
    public string BuildPlanet()
    {
        if (FindOrbit() is not { } orbit) return _space.TendStars();
        var designs = Designs().ToList();
        foreach (var place in Planets.Where(static planet => planet.IsSlot))
        {
            if (designs.Find(design => IsHome(place, design) && CanPay(design)) is { } home) return Build(place, home);
        }

        return designs.Where(CanPay).MinBy(design => CountOf(design.Type)) is { } design ? Build(orbit, design) : _supply.Bring(designs[0].Price, "");
    }

    /// <summary>Builds a planet that produces the resource, or returns null if that isn't possible now.</summary>
    public string? BuildSource(ResourceTypeEnum resource) =>
        FindOrbit() is { } orbit && Designs().FirstOrDefault(design => design.Brings(resource) && CanPay(design)) is { } source
        ? Build(orbit, source)
        : null;

    /// <summary>
    /// Settles a civilization on a free planet, preferably a new kind for which the player knows the recipe. Without a suitable planet, one is built.
    /// </summary>
    /// <param name="isUrgent">Whether any kind will do that the player can pay for.</param>
    public string Settle(bool isUrgent = false)
    {
        var settlers = FindSettlers();
        if (settlers.Count == 0) return BuildPlanet();
        var affordable = settlers.Find(settlers => Wallet.CheckIfPlayerHasRequiredResources(settlers.Price));
        var next = (isUrgent ? affordable : null) ?? settlers.Find(settlers => CountOf(settlers.Type) == 0 && CanMake(settlers)) ?? affordable ?? settlers[0];
        return _supply.Bring(
            next.Price, _space.In(next.Home.ParentUID, $"fly to planet {next.Home.UID}; press ButtonCivilization; wait 0.6; pick {next.Kind.Name}"));
    }

    /// <summary>
    /// Delivers what a civilization asks for. If the player can't fulfil any request, another civilization is settled, or the player gets the
    /// resources for one.
    /// </summary>
    public string Deliver()
    {
        if (FindOrder() is not { } order) return Settle();
        if (Owned(order) < 1 && (IsMixing || Wallet.ReturnResourceValue(ResourceTypeEnum.StarCore) >= CoresForPeople)) return Settle();
        return _supply.Bring(new Dictionary<ResourceTypeEnum, int> { [order.Task.DeliveryResourceType] = order.Task.Value }, Give(order));
    }

    /// <summary>Delivers a request if the player has far more than it needs, otherwise returns null.</summary>
    public string? GiveAway() => FindOrder() is { } order && Owned(order) > Plenty ? Give(order) : null;

    /// <summary>Whether a people without a town would live on such a planet.</summary>
    private bool IsHome(PlanetData orbit, Design design)
    {
        var planet = new PlanetData
        {
            ParentUID = orbit.ParentUID, Orbit = orbit.Orbit, StructureType = design.Type, PlanetGroupType = design.Planet.PlanetGroupType,
            Category = design.IsLarge ? design.Planet.PlanetElementData.Count - 1 : 0,
        };
        return view.Get<CivilizationsSO>().Civilizations
            .Any(kind => CountOf(kind.Key) == 0 && view.Get<CivilizationConditions>().AreMet(kind.Value, planet));
    }

    private string Give((CivilizationData People, CivilizationBasicTaskSO Task) order) =>
        _space.In(order.People.ParentUID, $"fly to planet {order.People.UID}; press ButtonCivilization; wait 0.6; take");

    /// <summary>The request that the player can fulfil most often. Null if there is none.</summary>
    private (CivilizationData People, CivilizationBasicTaskSO Task)? FindOrder()
    {
        var towns = view.Get<CivilizationManager>();
        var orders = Peoples.SelectMany(people => towns.GetLevel(people)!.CivilizationBasicTasksSO
            .Where((_, index) => !CivilizationManager.IsGranted(people, index)).Select(task => (people, task))).ToList();
        return orders.Count == 0 ? null : orders.MaxBy(Owned);
    }

    private double Owned((CivilizationData People, CivilizationBasicTaskSO Task) order) =>
        Wallet.ReturnResourceValue(order.Task.DeliveryResourceType) / order.Task.Value;

    /// <summary>Civilizations that could live on one of the player's planets. Those with the fewest towns come first.</summary>
    private List<Settlers> FindSettlers()
    {
        var (conditions, peoples) = (view.Get<CivilizationConditions>(), view.Get<CivilizationMediator>());
        var homes = Planets.Where(planet => planet.CurrentPlanetState == PlanetStateEnum.Production && peoples.GetDataFromSave(planet.UID) is null).ToList();
        var settlers = from kind in view.Get<CivilizationsSO>().Civilizations
                       let home = homes.Find(planet => conditions.AreMet(kind.Value, planet))
                       where home is not null
                       orderby CountOf(kind.Key), kind.Value.Level
                       select new Settlers(kind.Key, kind.Value, home);
        return [.. settlers];
    }

    private int CountOf(CivilizationTypeEnum kind) => Peoples.Count(people => people.CivilizationType == kind);

    private bool CanMake(Settlers settlers) => settlers.Price.Keys.All(resource =>
        view.Get<BlueprintManager>().Blueprints.FirstOrDefault(blueprint => blueprint.Products.ContainsKey(resource)) is not { } blueprint
        || view.Get<BlueprintManager>().IsBlueprintUnlocked(blueprint.Type));

    private PlanetData? FindOrbit() => Planets.Find(static planet => planet.IsSlot);

    private int CountOf(StructureTypeEnum kind) => Planets.Count(planet => planet.StructureType == kind);

    /// <summary>A large planet must leave enough star cores for civilizations, which are more important.</summary>
    private bool CanPay(Design design) =>
        Wallet.CheckIfPlayerHasRequiredResources(design.Price)
        && (!design.IsLarge || Wallet.ReturnResourceValue(ResourceTypeEnum.StarCore) > CoresForPeople + design.Price[ResourceTypeEnum.StarCore]);

    private string Build(PlanetData orbit, Design design) => _space.In(
        orbit.ParentUID,
        $"fly to slot; press ConfigurationState; wait 0.6; pick {design.Planet.PlanetTitle}; wait 0.6; "
        + $"size planet {(design.IsLarge ? 2 : 1)}; press BuildButton");

    /// <summary>All planets that can be built. Large ones come first, since orbits are scarce.</summary>
    private IEnumerable<Design> Designs() =>
        from isLarge in (bool[])[true, false]
        from kind in view.Get<PlanetsSO>().Planets
        select new Design(kind.Key, kind.Value, isLarge);

    private sealed record Design(StructureTypeEnum Type, PlanetSO Planet, bool IsLarge)
    {
        private PlanetElementData Size => Planet.PlanetElementData[IsLarge ? ^1 : 0];

        /// <summary>The highest amount of each resource in any layer, so that the player can pay for every layer.</summary>
        public Dictionary<ResourceTypeEnum, int> Price { get; } = Planet.PlanetElementData[IsLarge ? ^1 : 0].Layers
            .SelectMany(static layer => layer).GroupBy(static cost => cost.Key)
            .ToDictionary(static costs => costs.Key, static costs => costs.Max(static cost => cost.Value));

        public bool Brings(ResourceTypeEnum resource) => Size.ResourcesProduction.ContainsKey(resource);
    }

    private sealed record Settlers(CivilizationTypeEnum Type, CivilizationSO Kind, PlanetData Home)
    {
        public Dictionary<ResourceTypeEnum, int> Price => Kind.CivilizationElementDataArray[0].ResourcesUpgrade;
    }
}
