namespace Quenvell.Game;

/// <summary>Finds the isotope that a crew looks for on a long expedition: one of which the player has too little for all towns that wish for it.</summary>
public sealed class WishedIsotope(CivilizationManager towns, TownWishes wishes, BlueprintManager blueprints, ResourcesMediator wallet)
{
    /// <summary>Returns the isotope of the best paid wish and enough of it, or nothing if there is no such wish.</summary>
    public Dictionary<ResourceTypeEnum, int> Find() =>
        FindWishes().Select(static asked => asked.Wish)
            .Where(wish => !wallet.CheckIfPlayerHasRequiredResource(wish.DeliveryResourceType, wishes.CountWanted(wish.DeliveryResourceType)))
            .OrderByDescending(static wish => wish.RewardValue).Take(1)
            .ToDictionary(static wish => wish.DeliveryResourceType, static wish => MathUtils.CeilToNearest100(wish.Value));

    /// <summary>Returns a text such as "Calcium-44 for the Calcium Builders" if a town wishes for one of the resources, otherwise an empty text.</summary>
    public string TellWhoWaits(IReadOnlyCollection<ResourceTypeEnum> resources) =>
        FindWishes().FirstOrDefault(asked => resources.Contains(asked.Wish.DeliveryResourceType)) is (var town, { } wish)
            ? $"{ResourceTexts.NameOf(wish.DeliveryResourceType)} for the {towns.NameOf(town)}"
            : "";

    private IEnumerable<(CivilizationData Town, CivilizationBasicTaskSO Wish)> FindWishes() =>
        wishes.FindOpen().Where(open => blueprints.FindRecipe(open.Wish.DeliveryResourceType) is { IsIsotope: true });
}
