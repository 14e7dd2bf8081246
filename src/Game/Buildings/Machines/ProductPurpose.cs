namespace Quenvell.Game;

/// <summary>Tells what a product is good for, so that the player knows why to make it.</summary>
public sealed class ProductPurpose(BlueprintManager blueprints, CivilizationMediator peoples, ResearchStationManager station)
{
    /// <summary>
    /// Returns a text such as "For Silicon-28, then the recipe of Iron-56" or "Wanted by Ferrumcrafters", or both. Empty if nothing needs the product now.
    /// </summary>
    public string Tell(ResourceTypeEnum product)
    {
        var research = FindWay(product, use => CanResearch(use) ? $"the recipe of {use.DisplayName}" : null);
        var wish = peoples.FindWho(product) is { } people ? $"Wanted by {people.Name}" : "";
        return research.Length + wish.Length > 0
            ? string.Join(" · ", ((string[])[research, wish]).Where(static text => text.Length > 0))
            : FindWay(product, use => peoples.FindWho(use.MainProduct) is { } others ? $"{use.DisplayName}, wanted by {others.Name}" : null);
    }

    /// <summary>Returns the shortest way from the product through known recipes to one of the given ends, or an empty text.</summary>
    /// <param name="tellEnd">Returns the end of the text, or null if the way doesn't end at this recipe.</param>
    private string FindWay(ResourceTypeEnum product, Func<BlueprintSO, string?> tellEnd)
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

        return "";
    }

    /// <summary>Research that has begun is already paid for, so it needs nothing more.</summary>
    private bool CanResearch(BlueprintSO recipe) =>
        !blueprints.IsBlueprintUnlocked(recipe.Type) && (station.IsFree || (station.InProduction is { } sought && sought != recipe));
}
