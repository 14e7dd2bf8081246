namespace Quenvell.Game;

/// <summary>Tells what a product is good for, so that the player knows why to make it.</summary>
public sealed class ProductPurpose(
    BlueprintManager blueprints, CivilizationMediator civilizations, TownWishes wishes, ResourcesMediator wallet, ResearchStationManager station)
{
    /// <summary>
    /// Returns texts such as "For Silicon-28, then the blueprint of Iron-56" and "Wanted by Ferrumcrafters", or nothing if the product isn't needed now.
    /// </summary>
    public IEnumerable<string> Find(ResourceTypeEnum product)
    {
        var research = FindWay(product, use => CanResearch(use) ? $"the blueprint of {use.DisplayName}" : null);
        var wish = !HasEnough(product) && civilizations.FindWho(product) is { } people ? $"Wanted by {people.Name}" : null;
        var others = research is null && wish is null
            ? FindWay(product, use => civilizations.FindWho(use.MainProduct) is { } asking ? $"{use.DisplayName}, wanted by {asking.Name}" : null)
            : null;
        return ((string?[])[research, wish, others]).OfType<string>();
    }

    /// <summary>Whether the player has all that towns ask for at the moment. False if no town asks for the product.</summary>
    private bool HasEnough(ResourceTypeEnum product)
    {
        var wanted = wishes.CountWanted(product);
        return wanted > 0 && wallet.CheckIfPlayerHasRequiredResource(product, wanted);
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
