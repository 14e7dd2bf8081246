namespace Quenvell.Game;

/// <summary>
/// Leads the player to new peoples: to the station that finds out how to make what a people asks for, to the mixer that makes it, and to the planet where they
/// would live.
/// </summary>
public sealed class GuestErrands(
    UnmetPeoples unmet, HomelessPeoples homeless, CivilizationManager peoples, TownWishes wishes, PlanetMediator planets, BlueprintManager blueprints,
    Machines machines, ProductErrands products, ResourcesMediator wallet)
{
    private const string NewPeople = "a new people";

    /// <summary>Used when nothing can be done at the moment for a people that comes earlier.</summary>
    private const string OneMorePeople = "yet another people";

    private const string NewTown = "a new town";

    private static readonly Errand Settle = new(MissionTypeEnum.CreateCivilization) { Place = MissionPlace.Space };

    /// <summary>The people that the next errand is for, otherwise the first one that could come. Null if all peoples are there.</summary>
    public CivilizationSO? Wanted =>
        (unmet.AreAllMet ? unmet.FindNext()?.Kind : null)
        ?? (CanOnlyKnownCome ? Awaited.FirstOrDefault(CanBeginFor) ?? Awaited.FirstOrDefault(IsMadeFor) : null)
        ?? unmet.FindAll().MinBy(kind => (RankOf(FindFor(kind)), CountMissing(kind)));

    /// <summary>Peoples that may still come. Those for whom the fewest resources are missing come first.</summary>
    private IEnumerable<CivilizationSO> Guests => unmet.FindAll().OrderBy(CountMissing);

    /// <summary>Unknown peoples that have a planet to live on and ask only for what the player has or machines can make.</summary>
    private IEnumerable<CivilizationSO> Awaited => unmet.FindStrangers().Where(kind =>
        unmet.FindHome(kind) is not null
        && UnmetPeoples.PriceOf(kind).All(cost =>
            wallet.ReturnResourceValue(cost.Key) >= cost.Value || blueprints.FindRecipe(cost.Key) is not null));

    /// <summary>Whether a known people could found another town now, but no unknown one would come.</summary>
    private bool CanOnlyKnownCome => !planets.GetDataFromSave().Exists(unmet.CanStrangersCome) && planets.GetDataFromSave().Exists(unmet.CanCome);

    /// <summary>
    /// Returns what can be done now for a new people, first for those who would come at once. A known people founds another town only if no machine can make or
    /// is making something for an unknown one. Null while the machines are at work.
    /// </summary>
    public Errand? Find()
    {
        if (planets.GetDataFromSave().Exists(unmet.CanStrangersCome)) return Settle with { Guest = Wanted };
        if (CanOnlyKnownCome) return Awaited.FirstOrDefault(CanBeginFor) is { } next ? FindFor(next) : Awaited.Any(IsMadeFor) ? null : Settle;
        var forWhom = unmet.AreAllMet ? NewTown : NewPeople;
        foreach (var kind in Guests)
        {
            if (FindFor(kind, forWhom) is { } errand) return errand;
            if (!unmet.AreAllMet) forWhom = OneMorePeople;
        }

        return null;
    }

    /// <summary>
    /// The errand to build a planet for the next people while a machine makes what they ask for. Null if the planet exists or is forming, or if there is no
    /// room for one.
    /// </summary>
    public Errand? FindBuilding() => Wanted is { } guest && unmet.FindHome(guest) is null
        && planets.GetDataFromSave().Exists(place => place.IsSlot && homeless.HasRoom(guest, place))
            ? FindBuilding(guest)
            : null;

    /// <summary>Whether the player is led to this planet in order to let a known people found another town there.</summary>
    public bool IsForKnown(PlanetData planet) =>
        !unmet.CanStrangersCome(planet) && unmet.CanCome(planet) && Find() is { Kind: MissionTypeEnum.CreateCivilization };

    /// <summary>A people that can settle now comes first, then one for whom the player can do something.</summary>
    private static int RankOf(Errand? step) => step is null ? 2 : step is { Kind: MissionTypeEnum.CreateCivilization } ? 0 : 1;

    private int CountMissing(CivilizationSO kind)
    {
        var missing = 0;
        foreach (var (resource, amount) in UnmetPeoples.PriceOf(kind)) if (wallet.ReturnResourceValue(resource) < amount) missing++;
        return missing;
    }

    /// <summary>Whether a machine can begin something that the people asks for.</summary>
    private bool CanBeginFor(CivilizationSO kind) => products.CanBegin(FindFor(kind));

    /// <summary>
    /// Whether a machine is making something that the people asks for. Research doesn't count, since the product must still be made afterwards.
    /// </summary>
    private bool IsMadeFor(CivilizationSO kind) => machines.FindBusy().Any(busy =>
        busy.Machine.Structure != StructureTypeEnum.ResearchStationStructure && UnmetPeoples.PriceOf(kind).ContainsKey(busy.Work.MainProduct));

    private Errand? FindFor(CivilizationSO kind, string forWhom = NewPeople)
    {
        foreach (var (resource, amount) in UnmetPeoples.PriceOf(kind))
        {
            if (wallet.ReturnResourceValue(resource) >= amount) continue;
            return products.Find(resource, amount, forWhom) is { } making ? making with { Guest = kind } : FindPay(resource, amount);
        }

        return unmet.FindHome(kind) is null ? FindBuilding(kind) : Settle;
    }

    /// <summary>Returns null while a planet for this people is forming.</summary>
    private Errand? FindBuilding(CivilizationSO kind) =>
        unmet.FindFormingHome(kind) is null ? new Errand(MissionTypeEnum.OwnPlanets) { Guest = kind } : null;

    /// <summary>Returns the errand to earn the resource, if a people pays a good part of it for something that the player can spare. Otherwise null.</summary>
    private Errand? FindPay(ResourceTypeEnum resource, int amount)
    {
        var missing = amount - (int)wallet.ReturnResourceValue(resource);
        var pay = WantedPay.For(resource, missing);
        return peoples.GetDataFromSave().Exists(people => wishes.CanGrant(people, pay.Resource, pay.Least))
            ? new Errand(MissionTypeEnum.CivilizationTask, Resource: resource, Amount: missing)
            {
                Place = MissionPlace.Space with { Lack = resource, Missing = missing },
            }
            : null;
    }
}
