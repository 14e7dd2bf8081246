namespace Quenvell.Game;

/// <summary>Finds a use for machines that are idle.</summary>
public sealed class UsefulWork(
    Machines machines, IdleMachines idleMachines, WantedProduct wanted, CivilizationManager peoples, TownWishes wishes, ProductErrands products,
    BlueprintManager blueprints, ResourcesMediator wallet)
{
    /// <summary>Returns the best use as something that waits for the player, or null if no machine is idle.</summary>
    public Promise? Announce() => Find() is { } idle ? idleMachines.Announce(idle) : null;

    /// <summary>Prefers what the player needs, then what a people has ordered. Null if no machine is idle.</summary>
    public IdleWork? Find()
    {
        var next = wanted.Find();
        var idle = machines.FindIdle(next?.Resource ?? default).Select(static idle => new IdleWork(idle.Machine, idle.Work.MainProduct)).ToList();
        if (idle.Count == 0) return null;
        var needed = idle.Find(work => work.Product == next?.Resource) is { } own
            ? own with { Reason = $"You need {TellNeed(own.Product, next!.Value.Missing)}", Missing = next.Value.Missing }
            : FindWished();
        return (needed ?? idle[0]) with { Others = idle.Count - 1 };
    }

    private static string TellNeed(ResourceTypeEnum product, int missing) =>
        missing > 0 ? ResourceTexts.Tell(product, missing) : ResourceTexts.NameOf(product);

    /// <summary>The first step towards an order that can't be delivered yet.</summary>
    private IdleWork? FindWished()
    {
        var steps =
            from people in peoples.GetDataFromSave()
            from order in wishes.FindOpen(people)
            where wallet.ReturnResourceValue(order.DeliveryResourceType) < order.Value
            select products.Find(order.DeliveryResourceType, order.Value, $"the {peoples.NameOf(people)}");
        if (steps.FirstOrDefault(products.CanBegin) is not { } step) return null;
        var recipe = blueprints.FindRecipe(step.Resource)!;
        var machine = machines.FindFor(recipe, blueprints.IsBlueprintUnlocked(recipe.Type));
        return new IdleWork(machine, step.Resource) { Reason = step.Title, Missing = step.Amount };
    }
}
