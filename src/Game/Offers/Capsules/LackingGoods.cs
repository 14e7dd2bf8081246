namespace Quenvell.Game;

/// <param name="Amount">The amount of a present.</param>
/// <param name="Reason">Why the player needs it.</param>
public readonly record struct LackingGood(ResourceTypeEnum Resource, int Amount, string Reason);

/// <summary>Finds goods that even a rich player still lacks: for orders of their towns, and for the research of the last recipes.</summary>
public sealed class LackingGoods(
    CivilizationManager towns, TownWishes wishes, BlueprintManager blueprints, ResearchStationManager research, ResourcesMediator wallet)
{
    /// <summary>A present is only this part of an order, so that capsules don't decide which of several towns gets the goods.</summary>
    private const int PartsOfOrder = 30;

    private const int LeastAmount = 3;

    /// <summary>Returns what is lacking now.</summary>
    public IEnumerable<LackingGood> Find() => FindForTowns(wishes.FindOpen, "wish for it").Concat(FindForResearch());

    /// <summary>Returns what will be lacking when granted wishes come again.</summary>
    public IEnumerable<LackingGood> FindForLater() => FindForTowns(
        town => town.CivilizationTaskBasicData.Select(task => wishes.GetNext(town, task.TaskIndex)).OfType<CivilizationBasicTaskSO>(), "will want more");

    /// <summary>An order counts as lacking if the player can't grant it together with those before it.</summary>
    private IEnumerable<LackingGood> FindForTowns(Func<CivilizationData, IEnumerable<CivilizationBasicTaskSO>> findOrders, string reason)
    {
        var asked = new Dictionary<ResourceTypeEnum, double>();
        foreach (var town in towns.GetDataFromSave())
        {
            foreach (var order in findOrders(town))
            {
                var resource = order.DeliveryResourceType;
                asked[resource] = asked.GetValueOrDefault(resource) + order.Value;
                if (wallet.ReturnResourceValue(resource) < asked[resource])
                    yield return new LackingGood(resource, Math.Max(LeastAmount, order.Value / PartsOfOrder), $"The {towns.NameOf(town)} {reason}");
            }
        }
    }

    private IEnumerable<LackingGood> FindForResearch()
    {
        foreach (var recipe in blueprints.Blueprints)
        {
            if (blueprints.IsBlueprintUnlocked(recipe.Type) || recipe == research.InProduction) continue;
            foreach (var (part, amount) in research.CostOf(recipe, 1))
            {
                if (blueprints.FindRecipe(part) is not null && !wallet.CheckIfPlayerHasRequiredResource(part, amount))
                    yield return new LackingGood(part, amount, $"{recipe.DisplayName} is made of it");
            }
        }
    }
}
