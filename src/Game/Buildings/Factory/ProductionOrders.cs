namespace Quenvell.Game;

/// <summary>Finds the order with which the factory ends a wait for one of its products much sooner.</summary>
public sealed class ProductionOrders(
    ProductionBlueprintsSO recipes, ProductionManager factory, ResourcesMediator wallet, Savings savings, ExpectedIncome income)
{
    /// <summary>In seconds. Nobody needs an order to end a shorter wait.</summary>
    private const double ShortWait = 90;

    /// <summary>Largest part of the wait that may remain with an order.</summary>
    private const double MostLeft = 0.7;

    /// <summary>Number of portions for which the factory is worth mentioning.</summary>
    private const int Few = 10;

    /// <summary>
    /// Returns the order for all that is missing and not under way, or for as much as the player can pay for while the rest comes in by itself. Null if that
    /// would hardly be faster than to wait.
    /// </summary>
    /// <param name="price">What the player needs the product for. The order leaves them the other resources of this price.</param>
    /// <param name="arrival">Seconds until the player gets enough elsewhere.</param>
    public ProductionOrder? Find(
        ResourceTypeEnum product, double missing, IReadOnlyDictionary<ResourceTypeEnum, int>? price = null, double arrival = double.PositiveInfinity)
    {
        if (FindRecipe(product) is not { } recipe) return null;
        var wait = Math.Min(arrival, income.SecondsTo(product, missing));
        if (wait <= ShortWait) return null;
        var portions = FindMost(recipe, missing - factory.CountUnderWay(product), price);
        if (portions == 0) return null;
        var order = new ProductionOrder(recipe, portions);
        order = order with { Seconds = Math.Max(recipe.Time * portions, income.SecondsTo(product, missing - order.Amount)) };
        return order.Seconds < MostLeft * wait ? order : null; // Also null if the rest never comes in.
    }

    /// <summary>Returns a text such as "Make it out of helium under "Build"", or null if the player can hardly pay for any.</summary>
    public string? TellWay(ResourceTypeEnum product) =>
        FindRecipe(product) is { } recipe && wallet.CheckIfPlayerHasRequiredResources(recipe.CostOf(Few)) ? TellWay(recipe) : null;

    /// <inheritdoc cref="TellWay(ResourceTypeEnum)"/>
    public static string TellWay(BlueprintSO recipe) =>
        $"Make it out of {string.Join(" and ", recipe.Requirements.Keys.Select(static part => ResourceTexts.NameOf(part, 2)))} under \"Build\"";

    /// <summary>Returns the number of portions that are missing, or that the player can pay for and still has what they need otherwise.</summary>
    private int FindMost(BlueprintSO recipe, double missing, IReadOnlyDictionary<ResourceTypeEnum, int>? price)
    {
        var most = Math.Ceiling(missing / recipe.Products[recipe.MainProduct]);
        foreach (var (resource, cost) in recipe.Requirements)
        {
            var kept = Math.Max(savings.Of(resource), price?.GetValueOrDefault(resource) ?? 0);
            most = Math.Min(most, Math.Floor((wallet.ReturnResourceValue(resource) - kept) / cost));
        }

        return int.CreateSaturating(Math.Max(0, most));
    }

    /// <summary>Returns null for what a field yields too, since fields are the better way.</summary>
    private BlueprintSO? FindRecipe(ResourceTypeEnum product) => HotSpotResourceUtils.FindField(product) is not null
        ? null
        : recipes.Productions.Find(product, static (recipe, wanted) => recipe.MainProduct == wanted);
}

/// <summary>What the player should make in the factory.</summary>
public sealed record ProductionOrder(BlueprintSO Recipe, int Portions)
{
    /// <summary>Time until the player has all that they lack, not only what they order.</summary>
    public double Seconds { get; init; }

    /// <summary>Amount of the product.</summary>
    public int Amount => Portions * Recipe.Products[Recipe.MainProduct];

    /// <summary>Returns a text such as "Make carbon in about 6m".</summary>
    public string Tell() => $"Make {Recipe.NameInText} in {TimeUtils.ToRoughTime(Seconds)}";
}
