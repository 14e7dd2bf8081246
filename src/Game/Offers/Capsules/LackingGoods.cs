namespace Quenvell.Game;

/// <param name="Share">The amount of a small present.</param>
/// <param name="Missing">The amount with which the player has enough.</param>
/// <param name="Reason">Why the player needs it.</param>
/// <param name="Relief">The same for a player who gets the missing amount.</param>
public readonly record struct LackingGood(ResourceTypeEnum Resource, int Share, int Missing, string Reason, string Relief);

/// <summary>Finds goods that even a rich player still lacks: for orders of their towns, and for the research of the last recipes.</summary>
public sealed class LackingGoods(
    CivilizationManager towns, TownWishes wishes, BlueprintManager blueprints, ResearchStationManager research, ResourcesMediator wallet)
{
    /// <summary>A small present is only this part of an order, so that the player still has to choose which of several towns gets the goods.</summary>
    private const int SharesOfOrder = 10;

    private const int LeastShare = 10;

    /// <summary>Returns what is lacking now.</summary>
    public IEnumerable<LackingGood> Find() => FindForTowns().Concat(FindForResearch());

    /// <summary>Returns what is lacking for the orders of towns now.</summary>
    public IEnumerable<LackingGood> FindForTowns() => FindForTowns(wishes.FindOpen);

    /// <summary>Returns what will be lacking when granted wishes come again.</summary>
    public IEnumerable<LackingGood> FindForLater() => FindForTowns(
        town => town.CivilizationTaskBasicData.Select(task => wishes.GetNext(town, task.TaskIndex)).OfType<CivilizationBasicTaskSO>())
        .Select(static lack => lack with { Relief = lack.Reason });

    /// <summary>An order counts as lacking if the player can't grant it together with those before it.</summary>
    private IEnumerable<LackingGood> FindForTowns(Func<CivilizationData, IEnumerable<CivilizationBasicTaskSO>> findOrders)
    {
        var asked = new Dictionary<ResourceTypeEnum, double>();
        foreach (var town in towns.GetDataFromSave())
        {
            foreach (var order in findOrders(town))
            {
                var resource = order.DeliveryResourceType;
                asked[resource] = asked.GetValueOrDefault(resource) + order.Value;
                var missing = (int)Math.Min(order.Value, asked[resource] - wallet.ReturnResourceValue(resource));
                if (missing <= 0) continue;
                var (share, people) = (Math.Min(missing, Math.Max(LeastShare, order.Value / SharesOfOrder)), towns.NameOf(town));
                yield return new LackingGood(resource, share, missing, $"For the {people}", $"Enough for the {people}");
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
                var missing = (int)(amount - wallet.ReturnResourceValue(part));
                if (missing <= 0 || blueprints.FindRecipe(part) is null) continue;
                var reason = $"{recipe.DisplayName} is made of it";
                yield return new LackingGood(part, missing, missing, reason, reason);
            }
        }
    }
}
