namespace Quenvell.Game;

/// <summary>Tells what a product is good for, so that the player knows why to make it.</summary>
public sealed class ProductPurpose(
    BlueprintManager blueprints, CivilizationMediator civilizations, AwaitedHomes homes, TownWishes wishes, ResourcesMediator wallet,
    ResearchStationManager station)
{
    /// <summary>The words between two steps on the way to what a product is good for.</summary>
    public const string Then = ", then ";

    /// <summary>
    /// Returns texts such as "For silicon-28, then the blueprint of iron-56", "Wanted by Ferrumcrafters" and "25 of it with 140 star cores bring the Ammonia
    /// Swarmers, who then want 40 more", or nothing if the product isn't needed now.
    /// </summary>
    /// <param name="isBrief">Whether there is little room, so that only the people and the time of its arrival are named.</param>
    public IEnumerable<string> Find(ResourceTypeEnum product, bool isBrief = false)
    {
        var research = FindWay(product, use => CanResearch(use) ? $"the blueprint of {use.NameInText}" : null);
        var wish = FindTown(product) is var (town, _) ? $"Wanted by {town}" : null;
        var arrival = FindSettlers(product) is { } settlers ? (isBrief ? TellInShort(settlers) : TellNeeds(settlers)) : null;
        var others = research is null && wish is null && arrival is null
            ? FindWay(product, use => IsWithinReach(use) && (FindTown(use.MainProduct) ?? FindGuests(use.MainProduct)) is var (asking, amount)
                ? $"{amount} {use.NameInText}, wanted by {asking}"
                : null)
            : null;
        return ((string?[])[research, wish, arrival, others]).OfType<string>();
    }

    /// <summary>Adds the people that would settle for the product, and how much they need.</summary>
    /// <param name="reason">Why the player has come for the product.</param>
    public string AddSettlers(string reason, ResourceTypeEnum product) =>
        FindSettlers(product) is not { } settlers ? reason
        : reason == $"Wanted by {settlers.Kind.Name}" || reason.EndsWith(TellInShort(settlers), StringComparison.Ordinal) ? TellNeeds(settlers)
        : reason.Contains(settlers.Kind.Name, StringComparison.Ordinal) ? reason
        : $"{reason} · {TellArrival(settlers)}";

    /// <summary>Returns a text such as "25 of it bring the Ammonia Swarmers", also if the player has enough. Null if nobody would settle for it.</summary>
    public string? TellSettlers(ResourceTypeEnum product) => FindSettlers(product, owned: 0) is { } settlers ? TellArrival(settlers) : null;

    /// <summary>Returns how much more of the product a people needs to settle and for its first wish, or 0 if nobody would settle for it.</summary>
    public int CountForSettlers(ResourceTypeEnum product) => FindSettlers(product)?.Missing ?? 0;

    /// <summary>Also names what else the people asks for and the planet on which it can live, as far as the player doesn't have them.</summary>
    private string TellArrival(Settlers settlers)
    {
        var others = UnmetPeoples.PriceOf(settlers.Kind)
            .Where(cost => cost.Key != settlers.Product && !wallet.CheckIfPlayerHasRequiredResource(cost.Key, cost.Value)).ToList();
        var home = homes.Tell(settlers.Kind) is { Length: > 0 } planet ? $" and {planet}" : "";
        return $"{settlers.Amount} of it{(others.Count > 0 ? $" with {ResourceTexts.Tell(others)}" : "")}{home} bring the {settlers.Kind.Name}";
    }

    /// <summary>Also tells what their first wish will be, so that the player can make enough for both.</summary>
    private string TellNeeds(Settlers settlers) =>
        settlers.IsPaid ? $"{settlers.Missing} more for the {settlers.Kind.Name}, who wait for {homes.Tell(settlers.Kind)}"
        : TellArrival(settlers) + (settlers.Wish > 0 ? $", who then want {settlers.Wish} more" : "");

    private string TellInShort(Settlers settlers) => settlers.IsPaid
        ? $"{settlers.Missing} more for the {settlers.Kind.Name}"
        : $"{settlers.Amount} bring the {settlers.Kind.Name}{homes.TellInShort(settlers.Kind)}";

    /// <summary>
    /// Returns whose towns ask for the product now, as in "Ferrumcrafters and 2 more", and how much all of them together still lack. Null if the player has
    /// enough.
    /// </summary>
    private (string People, int Amount)? FindTown(ResourceTypeEnum product)
    {
        var missing = (int)Math.Ceiling(wishes.CountWanted(product) - wallet.ReturnResourceValue(product));
        if (missing <= 0) return null;
        var asking = wishes.FindOpen().Where(open => open.Wish.DeliveryResourceType == product).Select(static open => open.Town.CivilizationType)
            .Distinct().ToList();
        var others = asking.Count > 1 ? $" and {asking.Count - 1} more" : "";
        return ($"{civilizations.GetCivilizationSettings()[asking[0]].Name}{others}", missing);
    }

    private (string People, int Amount)? FindGuests(ResourceTypeEnum product) =>
        FindSettlers(product) is { } settlers ? (settlers.Kind.Name, settlers.IsPaid ? settlers.Missing : settlers.Amount) : null;

    /// <summary>
    /// Returns the next people that settles for more of the product than the player has, or that only waits for its planet and will then wish for more. Null if
    /// there is none.
    /// </summary>
    private Settlers? FindSettlers(ResourceTypeEnum product) => FindSettlers(product, wallet.ReturnResourceValue(product));

    private Settlers? FindSettlers(ResourceTypeEnum product, double owned)
    {
        var settlers =
            from kind in civilizations.GetCivilizationSettings()
            where !civilizations.HasTown(kind.Key)
            let amount = UnmetPeoples.PriceOf(kind.Value).GetValueOrDefault(product)
            where amount > 0
            let wish = kind.Value.CivilizationElementDataArray[0].CivilizationBasicTasksSO.Find(wish => wish.DeliveryResourceType == product)?.Value ?? 0
            let missing = (int)Math.Ceiling(amount + wish - owned)
            let isPaid = amount <= owned
            where !isPaid || (missing > 0 && homes.IsLastNeed(kind.Value))
            orderby kind.Value.Level
            select new Settlers(kind.Value, product, amount, wish, missing, isPaid);
        return settlers.FirstOrDefault();
    }

    /// <summary>Returns the shortest way from the product through known recipes to one of the given ends, or null.</summary>
    /// <param name="tellEnd">Returns the end of the text, or null if the way doesn't end at this recipe.</param>
    private string? FindWay(ResourceTypeEnum product, Func<BlueprintSO, string?> tellEnd)
    {
        var seen = new HashSet<ResourceTypeEnum>();
        var steps = new Queue<(ResourceTypeEnum Product, string Way)>([(product, "For ")]);
        while (steps.TryDequeue(out var step))
        {
            foreach (var use in blueprints.Blueprints)
            {
                if (!use.Requirements.ContainsKey(step.Product) || !seen.Add(use.MainProduct)) continue;
                if (tellEnd(use) is { } end) return step.Way + end;
                if (blueprints.IsBlueprintUnlocked(use.Type)) steps.Enqueue((use.MainProduct, $"{step.Way}{use.NameInText}{Then}"));
            }
        }

        return null;
    }

    private bool IsWithinReach(BlueprintSO recipe) => station.IsBuilt || blueprints.IsBlueprintUnlocked(recipe.Type);

    /// <summary>Research that has begun is already paid for, so it needs nothing more.</summary>
    private bool CanResearch(BlueprintSO recipe) =>
        !blueprints.IsBlueprintUnlocked(recipe.Type) && (station.IsFree || (station.InProduction is { } sought && sought != recipe));

    /// <param name="Amount">How much of the product the people asks for.</param>
    /// <param name="Wish">How much more of it they will wish for.</param>
    /// <param name="Missing">How much the player lacks for both.</param>
    /// <param name="IsPaid">Whether the player has what the people asks for, so that only its wish is left.</param>
    private sealed record Settlers(CivilizationSO Kind, ResourceTypeEnum Product, int Amount, int Wish, int Missing, bool IsPaid);
}
