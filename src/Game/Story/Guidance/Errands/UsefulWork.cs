namespace Quenvell.Game;

/// <summary>Finds a use for machines that are idle, and for the crew.</summary>
public sealed class UsefulWork(
    Machines machines, ProductPurpose purpose, WantedProduct wanted, CivilizationManager peoples, TownWishes wishes, ProductErrands products,
    BlueprintManager blueprints, TableNews atlas, ResourcesMediator wallet, IdleCrew crew)
{
    /// <summary>Returns the best use of an idle machine and of an idle crew, as things that wait for the player.</summary>
    public IEnumerable<Promise> Announce() =>
        ((Promise?[])[Find() is { } idle ? Announce(idle) : null, crew.Announce()]).OfType<Promise>();

    /// <summary>Returns each idle machine and an idle crew with their best use, as in <see cref="Announce()"/>.</summary>
    public IEnumerable<Promise> AnnounceAll()
    {
        var best = Find();
        foreach (var idle in FindIdle(wanted.Find()?.Resource ?? default))
            yield return Announce(idle.Machine == best?.Machine ? best with { Others = 0 } : idle);

        if (crew.Announce() is { } home) yield return home;
    }

    /// <summary>Prefers what the player needs, then what a people has ordered. Null if no machine is idle.</summary>
    public IdleWork? Find()
    {
        var next = wanted.Find();
        var idle = FindIdle(next?.Resource ?? default).ToList();
        if (idle.Count == 0) return null;
        var needed = idle.Find(work => work.Product == next?.Resource) is { } own
            ? own with { Reason = TellNeed(own.Product, next!.Value.Missing), Missing = next.Value.Missing > 0 ? next.Value.Missing : own.Missing }
            : FindWished();
        return (needed ?? idle[0]) with { Others = idle.Count - 1 };
    }

    /// <summary>Returns the idle machines that could make something useful at once, with that work.</summary>
    public IEnumerable<(BlueprintMachine Machine, BlueprintSO Work)> FindUseful() =>
        from idle in machines.FindIdle()
        let work = FindFor(idle.Machine)
        where work is not null
        select (idle.Machine, work);

    /// <summary>
    /// Returns work for an idle machine that the player can pay for, and whose product is new or wanted by a people. Prefers the latest work. Null if there is
    /// none.
    /// </summary>
    public BlueprintSO? FindFor(BlueprintMachine machine) =>
        machine.FindWork(product => IsUseful(product) ? 1 : 0) is { } work && (machine is ResearchStationManager || IsUseful(work.MainProduct)) ? work : null;

    /// <summary>Whether a machine is making the product that the promise is about.</summary>
    public bool IsBegun(Promise promise) => machines.FindMaker(promise.Resource) is not null;

    /// <summary>Asked for all products several times a second, so it leaves out the long ways for which <see cref="ProductPurpose"/> also searches.</summary>
    private bool IsUseful(ResourceTypeEnum product) =>
        atlas.IsNew(product) || wishes.CountWanted(product) > wallet.ReturnResourceValue(product) || purpose.CountForSettlers(product) > 0;

    /// <summary>Returns null if the use of the product says enough: it names the amount, or nothing is missing although the player has come for it.</summary>
    private string? TellNeed(ResourceTypeEnum product, int missing)
    {
        if (missing == 0) return null;
        if (purpose.Find(product, isBrief: true).FirstOrDefault() is not { } use) return $"You need {ResourceTexts.Tell(product, missing)}";
        return char.IsDigit(use[0]) ? null : $"{ResourceTexts.Tell(product, missing)}: {Shorten(use)}";
    }

    /// <summary>Names only the end of a long way, so that the text fits into the news.</summary>
    private static string Shorten(string use) =>
        use.Split(ProductPurpose.Then) is [_, .., var end] ? $"for {end}" : StringUtils.Uncapitalize(use);

    /// <summary>Each machine prefers the wanted product, then one that is good for something now, then one that is new.</summary>
    private IEnumerable<IdleWork> FindIdle(ResourceTypeEnum wanted) =>
        machines.FindIdle(product => product == wanted ? 3 : purpose.Find(product).Any() ? 2 : atlas.IsNew(product) ? 1 : 0)
            .Select(idle => new IdleWork(idle.Machine, idle.Work.MainProduct) { Missing = purpose.CountForSettlers(idle.Work.MainProduct) });

    private Promise Announce(IdleWork idle) => new(
        PromiseKindEnum.Machine, idle.Others == 0 ? $"{idle.Machine.Name} has no work" : $"{idle.Machine.Name} and {idle.Others} more have no work",
        idle.Reason ?? TellUse(idle.Product))
    {
        Building = idle.Machine.Structure, Resource = idle.Product, Amount = idle.Missing,
    };

    private string TellUse(ResourceTypeEnum product) => purpose.Find(product, isBrief: true).Append(atlas.TellNew(product)).First() is { Length: > 0 } use
        ? $"{ResourceTexts.NameOf(product)}: {Shorten(use)}"
        : $"Everything for {ResourceTexts.NameOf(product, 2)} is there";

    /// <summary>The first step towards an order that can't be delivered yet.</summary>
    private IdleWork? FindWished()
    {
        var steps =
            from open in wishes.FindOpen()
            let order = open.Wish
            where wallet.ReturnResourceValue(order.DeliveryResourceType) < order.Value
            let people = $"the {peoples.NameOf(open.Town)}"
            let first = products.Find(order.DeliveryResourceType, order.Value, people)
            where products.CanBegin(first)
            select (first.Value, order.DeliveryResourceType, people);
        if (steps.FirstOrDefault() is not ({ Amount: > 0 } step, var wanted, { } asking)) return null;
        var recipe = blueprints.FindRecipe(step.Resource)!;
        var machine = machines.FindFor(recipe, blueprints.IsBlueprintUnlocked(recipe.Type));
        // The town doesn't ask for an ingredient, so its wish is named as well.
        var reason = step.Resource == wanted ? step.Title : $"{recipe.DisplayName}, then {ResourceTexts.NameOf(wanted, 2)} for {asking}";
        return new IdleWork(machine, step.Resource) { Reason = reason, Missing = step.Amount };
    }
}
