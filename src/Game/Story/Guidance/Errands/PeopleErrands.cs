namespace Quenvell.Game;

/// <summary>Finds the next step for missions about peoples, and its place. In missions about orders, those of existing towns come first.</summary>
public sealed class PeopleErrands(
    GuestErrands guests, OrderErrands orders, UnmetPeoples unmet, TownWishes wishes, TownPromises promises, PlanetMediator planets, Machines machines,
    BlueprintManager blueprints, PriceOutlook outlook, ResourcesMediator wallet)
{
    /// <summary>
    /// Returns the player's next step for a mission about peoples. If no town has an open order left, the step is for a new people. A further town of a known
    /// people wouldn't help to raise metropolises.
    /// </summary>
    public Errand? FindFor(MissionTypeEnum mission, bool isForMetropolis = false) =>
        (mission == MissionTypeEnum.CivilizationTask ? orders.Find(isForMetropolis) : null)
        ?? (isForMetropolis && unmet.AreAllMet ? null : guests.Find());

    /// <summary>
    /// Where a mission about peoples is worked on. While nothing can be done, the place has a wait: for a machine, for the next people's planet, for their
    /// price, or for new wishes.
    /// </summary>
    public MissionPlace FindPlace(Errand errand)
    {
        if (FindFor(errand.Kind, errand.IsForMetropolis) is { } step)
            return step.Place ?? MissionPlace.Space with { Wait = step.Guest is { } settlers ? FindWait(settlers) : null };
        var machine = FindAtWork(errand.Kind);
        var guest = guests.Wanted;
        var isHomeMissing = guest is not null && unmet.FindHome(guest) is null && WillHaveAll(guest, machine);
        var home = isHomeMissing && unmet.FindFormingHome(guest!) is { } forming ? planets.WaitFor(forming) : null;
        var isForTown = errand.Kind == MissionTypeEnum.CivilizationTask && machine?.InProduction is { MainProduct: var made } && wishes.CountWanted(made) > 0;
        var isHomeLast = !isForTown && home?.CountSeconds() > machine?.Wait.CountSeconds();
        if (machine is not null && !isHomeLast) return MissionPlace.Space.After(FindLonger(machine, guest) ?? machine.Wait);
        if (home is not null) return MissionPlace.Space.After(home);
        if (guest is not null) return MissionPlace.Space.After(outlook.WaitFor(UnmetPeoples.PriceOf(guest)));
        return errand.Kind == MissionTypeEnum.CivilizationTask && promises.FindWait(errand.IsForMetropolis) is { } next
            ? MissionPlace.Space.After(next)
            : MissionPlace.Space;
    }

    /// <summary>
    /// Returns the wait for what no machine makes for the people, if that takes longer than this machine. Null also if a town wishes for its product.
    /// </summary>
    private MissionWait? FindLonger(BlueprintMachine machine, CivilizationSO? guest)
    {
        if (guest is null || machine.InProduction is not { MainProduct: var made } || wishes.CountWanted(made) > 0) return null;
        return FindWait(guest) is { } wait && wait.CountSeconds() > machine.Wait.CountSeconds() ? wait : null;
    }

    /// <summary>Returns the wait for what the people asks for and no machine makes. Null if the player has it, or if it doesn't come by itself.</summary>
    private MissionWait? FindWait(CivilizationSO guest)
    {
        var wait = outlook.WaitFor(UnmetPeoples.PriceOf(guest).Where(cost => blueprints.FindRecipe(cost.Key) is null).ToDictionary());
        return wait.CountSeconds() is > 0 and < double.PositiveInfinity ? wait : null;
    }

    /// <summary>Whether the player will have all that the people asks for once this machine is done. The machine may be null.</summary>
    private bool WillHaveAll(CivilizationSO kind, BlueprintMachine? machine)
    {
        var made = machine?.FindPromises().FirstOrDefault();
        return UnmetPeoples.PriceOf(kind).All(cost => wallet.ReturnResourceValue(cost.Key) + (made?.Resource == cost.Key ? made.Amount : 0) >= cost.Value);
    }

    private BlueprintMachine? FindAtWork(MissionTypeEnum mission) =>
        machines.FindBusy().FirstOrDefault(busy => IsAskedFor(busy.Work.MainProduct, mission)).Machine;

    private bool IsAskedFor(ResourceTypeEnum product, MissionTypeEnum mission) =>
        unmet.FindAll().Any(kind => UnmetPeoples.PriceOf(kind).ContainsKey(product))
        || (mission == MissionTypeEnum.CivilizationTask && wishes.CountWanted(product) > 0);
}
