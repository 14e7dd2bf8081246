namespace Quenvell.Game;

/// <summary>Tells what a product is good for, so that the player knows why to make it.</summary>
public sealed class ProductPurpose(
    BlueprintManager blueprints, CivilizationMediator civilizations, TownWishes wishes, ResourcesMediator wallet, ResearchStationManager station)
{
    /// <summary>
    /// Returns texts such as "For Silicon-28, then the blueprint of Iron-56", "Wanted by Ferrumcrafters" and "25 of it bring the Ammonia Swarmers", or nothing
    /// if the product isn't needed now.
    /// </summary>
    public IEnumerable<string> Find(ResourceTypeEnum product)
    {
        var research = FindWay(product, use => CanResearch(use) ? $"the blueprint of {use.DisplayName}" : null);
        var wish = FindTown(product) is var (town, _) ? $"Wanted by {town}" : null;
        var arrival = FindSettlers(product) is { } settlers ? TellArrival(settlers) : null;
        var others = research is null && wish is null && arrival is null
            ? FindWay(product, use => (FindTown(use.MainProduct) ?? FindSettlers(use.MainProduct)) is var (asking, amount)
                ? $"{amount} {use.DisplayName}, wanted by {asking}"
                : null)
            : null;
        return ((string?[])[research, wish, arrival, others]).OfType<string>();
    }

    /// <summary>Adds the people that would settle for the product, unless the reason already names them.</summary>
    /// <param name="reason">Why the player has come for the product.</param>
    public string AddSettlers(string reason, ResourceTypeEnum product) =>
        FindSettlers(product) is { } settlers && !reason.Contains(settlers.People, StringComparison.Ordinal) ? $"{reason} · {TellArrival(settlers)}" : reason;

    private static string TellArrival((string People, int Amount) settlers) => $"{settlers.Amount} of it bring the {settlers.People}";

    /// <summary>Returns a people whose town asks for the product now, and how much all towns together still lack. Null if the player has enough.</summary>
    private (string People, int Amount)? FindTown(ResourceTypeEnum product)
    {
        var missing = (int)Math.Ceiling(wishes.CountWanted(product) - wallet.ReturnResourceValue(product));
        if (missing <= 0) return null;
        var town = wishes.FindOpen().First(open => open.Wish.DeliveryResourceType == product).Town;
        return (civilizations.GetCivilizationSettings()[town.CivilizationType].Name, missing);
    }

    /// <summary>Returns the next people that settles for the product, and how much of it they ask for. Null if there is none, or the player has enough.</summary>
    private (string People, int Amount)? FindSettlers(ResourceTypeEnum product)
    {
        var settlers =
            from kind in civilizations.GetCivilizationSettings()
            where !civilizations.HasTown(kind.Key) && UnmetPeoples.PriceOf(kind.Value).GetValueOrDefault(product) > wallet.ReturnResourceValue(product)
            orderby kind.Value.Level
            select ((string, int)?)(kind.Value.Name, UnmetPeoples.PriceOf(kind.Value)[product]);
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
                if (blueprints.IsBlueprintUnlocked(use.Type)) steps.Enqueue((use.MainProduct, $"{step.Way}{use.DisplayName}, then "));
            }
        }

        return null;
    }

    /// <summary>Research that has begun is already paid for, so it needs nothing more.</summary>
    private bool CanResearch(BlueprintSO recipe) =>
        !blueprints.IsBlueprintUnlocked(recipe.Type) && (station.IsFree || (station.InProduction is { } sought && sought != recipe));
}
