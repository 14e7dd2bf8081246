namespace Quenvell.Game;

/// <summary>Finds goods that even a rich player still lacks: for orders of their towns, and for the research of the last recipes.</summary>
public sealed class LackingGoods(
    CivilizationManager towns, TownWishes wishes, BlueprintManager blueprints, ResearchStationManager research, ResourcesMediator wallet)
{
    /// <summary>A present is this part of an order, so that several of them are worth a delivery.</summary>
    private const int PartsOfOrder = 10;

    /// <summary>Returns each with the amount of a present, and the reason why the player needs it.</summary>
    public IEnumerable<(ResourceTypeEnum Resource, int Amount, string Reason)> Find()
    {
        foreach (var town in towns.GetDataFromSave())
        {
            foreach (var order in wishes.FindOpen(town))
            {
                if (!wallet.CheckIfPlayerHasRequiredResource(order.DeliveryResourceType, order.Value))
                    yield return (order.DeliveryResourceType, order.Value / PartsOfOrder, $"The {towns.NameOf(town)} wish for it");
            }
        }

        foreach (var recipe in blueprints.Blueprints)
        {
            if (blueprints.IsBlueprintUnlocked(recipe.Type) || recipe == research.InProduction) continue;
            foreach (var (part, amount) in research.CostOf(recipe, 1))
            {
                if (blueprints.FindRecipe(part) is not null && !wallet.CheckIfPlayerHasRequiredResource(part, amount))
                    yield return (part, amount, $"For the recipe of {recipe.DisplayName}");
            }
        }
    }
}
