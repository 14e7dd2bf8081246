namespace Quenvell.Game;

/// <summary>Tells the player what a machine has made during their absence, and who waits for it.</summary>
public sealed class FinishedWork(CivilizationManager towns, TownWishes wishes, PlanetManager planets, ResourcesMediator wallet, ProductPurpose purpose)
{
    /// <summary>Tells what a new blueprint is good for, if its product is needed now.</summary>
    public Promise TellUse(Promise made) =>
        made.Kind == PromiseKindEnum.Recipe && purpose.Find(made.Resource).FirstOrDefault() is { } use ? made with { Gain = use } : made;

    /// <summary>Leads to a town that wishes for the product. If there is none, or the player has too little for it, leads to the machine.</summary>
    /// <param name="made">What the machine had promised.</param>
    public Promise Tell(Promise made)
    {
        var done = made with { Name = $"{made.Name} {(made.Amount == 1 ? "is" : "are")} done", Amount = 0 };
        var owned = (int)wallet.ReturnResourceValue(made.Resource);
        var asking =
            from open in wishes.FindOpen()
            where open.Wish.DeliveryResourceType == made.Resource
            orderby Math.Max(0, open.Wish.Value - owned)
            select (open.Town, open.Wish.Value);
        if (asking.FirstOrDefault() is not ({ } first, var wanted))
            return done with { Gain = purpose.TellSettlers(made.Resource) ?? purpose.Find(made.Resource).FirstOrDefault() ?? made.Gain };
        return wanted > owned
            ? done with { Gain = $"{wanted - owned} more wanted by {towns.NameOf(first)}", Amount = wanted - owned }
            : done with { Gain = $"{wanted} wanted by {towns.NameOf(first)}", Planet = planets.GetDataFromSave(first.UID) };
    }
}
