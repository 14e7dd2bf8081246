namespace Quenvell.Game;

/// <summary>
/// Leads the player to other peoples: to the station that finds out what one of them asks for, to the mixer that makes it, then to the planet where they
/// would live. Those who are there have orders, which come first while a mission is about them.
/// </summary>
public sealed class PeopleErrands(
    UnmetPeoples unmet, HomelessPeoples homeless, CivilizationManager peoples, TownWishes wishes, TownStages stages, CivilizationsSO settings,
    PlanetMediator planets, BlueprintManager blueprints, Machines machines, ProductErrands products, PriceOutlook outlook, ResourcesMediator wallet)
{
    private const string NewPeople = "a new people";

    /// <summary>One for whom nothing can be done just now comes before it.</summary>
    private const string OneMorePeople = "yet another people";

    private static readonly MissionPlace Space = new(LayerTypeEnum.Space, default);
    private static readonly Errand Settle = new(MissionTypeEnum.CreateCivilization) { Place = Space };

    /// <summary>The people that the errand is for, or else the first that could come; null when all are there.</summary>
    public CivilizationSO? Wanted =>
        Guests.FirstOrDefault(kind => FindFor(kind) is { Kind: MissionTypeEnum.CreateCivilization })
        ?? Guests.FirstOrDefault(kind => FindFor(kind) is not null) ?? Guests.FirstOrDefault();

    /// <summary>First those for whom the player has the most already.</summary>
    private IEnumerable<CivilizationSO> Guests => unmet.FindAll().OrderBy(CountMissing);

    /// <summary>Strangers who have a planet to live on, and lack nothing but what machines make.</summary>
    private IEnumerable<CivilizationSO> Awaited => unmet.FindStrangers().Where(kind =>
        unmet.FindHome(kind) is not null
        && UnmetPeoples.PriceOf(kind).All(cost =>
            wallet.ReturnResourceValue(cost.Key) >= cost.Value || blueprints.FindRecipe(cost.Key) is not null));

    /// <summary>
    /// What can be done now for a new people, whoever is the easiest to please: first for those who would come at once. Another town of a people that the
    /// player knows is for the time when no machine can bring strangers, nor works for them. Null while the machines are at work.
    /// </summary>
    public Errand? Find()
    {
        if (planets.GetDataFromSave().Exists(unmet.CanStrangersCome)) return Settle;
        if (planets.GetDataFromSave().Exists(unmet.CanCome))
            return Awaited.Select(kind => FindFor(kind)).FirstOrDefault(products.CanBegin) ?? (IsMadeForStrangers() ? null : Settle);
        var forWhom = NewPeople;
        foreach (var kind in Guests)
        {
            if (FindFor(kind, forWhom) is { } errand) return errand;
            forWhom = OneMorePeople;
        }

        return null;
    }

    /// <summary>
    /// To build the planet where the next people would live, while a machine makes what they ask for. Null if there is one, it forms, or has no room.
    /// </summary>
    public Errand? FindBuilding() => Wanted is { } guest && unmet.FindHome(guest) is null
        && planets.GetDataFromSave().Exists(place => place.StructureType == StructureTypeEnum.PlanetSlot && homeless.HasRoom(guest, place))
            ? FindBuilding(guest)
            : null;

    /// <summary>That is to let those whom he knows found another town on this planet.</summary>
    public bool IsForKnown(PlanetData planet) =>
        !unmet.CanStrangersCome(planet) && unmet.CanCome(planet) && Find() is { Kind: MissionTypeEnum.CreateCivilization };

    /// <summary>What the player does next for a mission about peoples. Those who have no order left for today can only be joined by others.</summary>
    public Errand? FindFor(MissionTypeEnum mission, bool isForMetropolis = false) =>
        (mission == MissionTypeEnum.CivilizationTask ? FindOrder(isForMetropolis) : null) ?? Find();

    /// <summary>
    /// Where such a mission is worked on. While nothing can be done for it, a machine has to end its work, the planet of the next people to form, or their
    /// price to come together.
    /// </summary>
    public MissionPlace FindPlace(Errand errand)
    {
        if (FindFor(errand.Kind, errand.IsForMetropolis) is { } step) return step.Place ?? Space;
        var machine = FindAtWork(errand.Kind);
        var home = Wanted is { } guest && WillHaveAll(guest, machine) && unmet.FindFormingHome(guest) is { } forming ? planets.WaitFor(forming) : null;
        var isHomeLast = errand.Kind == MissionTypeEnum.CreateCivilization && home?.CountSeconds() > machine?.Wait.CountSeconds();
        if (machine is not null && !isHomeLast) return Space.After(machine.Wait);
        if (home is not null) return Space.After(home);
        return Wanted is { } people ? Space.After(outlook.WaitFor(UnmetPeoples.PriceOf(people))) : Space;
    }

    /// <summary>How much of it all peoples together have ordered.</summary>
    public int CountOrdered(ResourceTypeEnum product) =>
        peoples.GetDataFromSave().SelectMany(wishes.FindOpen).Where(order => order.DeliveryResourceType == product).Sum(static order => order.Value);

    private int CountMissing(CivilizationSO kind)
    {
        var missing = 0;
        foreach (var (resource, amount) in UnmetPeoples.PriceOf(kind)) if (wallet.ReturnResourceValue(resource) < amount) missing++;
        return missing;
    }

    /// <summary>The player has all that it asks for as soon as the machine is done, if one is at work.</summary>
    private bool WillHaveAll(CivilizationSO kind, BlueprintMachine? machine)
    {
        var made = machine?.FindPromises().FirstOrDefault();
        return UnmetPeoples.PriceOf(kind).All(cost => wallet.ReturnResourceValue(cost.Key) + (made?.Resource == cost.Key ? made.Amount : 0) >= cost.Value);
    }

    private BlueprintMachine? FindAtWork(MissionTypeEnum mission) =>
        machines.FindBusy().FirstOrDefault(busy => IsAskedFor(busy.Work.MainProduct, mission)).Machine;

    private bool IsAskedFor(ResourceTypeEnum product, MissionTypeEnum mission) =>
        unmet.FindAll().Any(kind => UnmetPeoples.PriceOf(kind).ContainsKey(product))
        || (mission == MissionTypeEnum.CivilizationTask
            && peoples.GetDataFromSave().SelectMany(wishes.FindOpen).Any(order => order.DeliveryResourceType == product));

    /// <summary>It will be there soon, which can't be said of what is only found out.</summary>
    private bool IsMadeForStrangers() => machines.FindBusy().Any(busy =>
        busy.Machine.Structure != StructureTypeEnum.ResearchStationStructure
        && Awaited.Any(kind => UnmetPeoples.PriceOf(kind).ContainsKey(busy.Work.MainProduct)));

    private Errand? FindOrder(bool isForMetropolis)
    {
        var towns = peoples.GetDataFromSave();
        if (isForMetropolis) towns = towns.FindAll(town => !stages.HasMetropolis(town.CivilizationType));
        if (towns.Exists(wishes.CanGrant)) return new Errand(MissionTypeEnum.CivilizationTask) { Place = Space };
        var sources =
            from people in towns
            from order in wishes.FindOpen(people)
            select products.Find(order.DeliveryResourceType, order.Value, settings.Civilizations[people.CivilizationType].Name);
        return sources.FirstOrDefault(static errand => errand is not null);
    }

    private Errand? FindFor(CivilizationSO kind, string forWhom = NewPeople)
    {
        foreach (var (resource, amount) in UnmetPeoples.PriceOf(kind))
            if (wallet.ReturnResourceValue(resource) < amount) return products.Find(resource, amount, forWhom) ?? FindPay(resource, amount);

        return unmet.FindHome(kind) is null ? FindBuilding(kind) : Settle;
    }

    /// <summary>Null while their planet forms.</summary>
    private Errand? FindBuilding(CivilizationSO kind) =>
        unmet.FindFormingHome(kind) is null ? new Errand(MissionTypeEnum.OwnPlanets) { Guest = kind } : null;

    /// <summary>Somebody pays a good part of it for what the player can spare.</summary>
    private Errand? FindPay(ResourceTypeEnum resource, int amount)
    {
        var missing = amount - (int)wallet.ReturnResourceValue(resource);
        var pay = WantedPay.For(resource, missing);
        return peoples.GetDataFromSave().Exists(people => wishes.CanGrant(people, pay.Resource, pay.Least))
            ? new Errand(MissionTypeEnum.CivilizationTask, Resource: resource, Amount: missing) { Place = Space with { Lack = resource, Missing = missing } }
            : null;
    }
}
