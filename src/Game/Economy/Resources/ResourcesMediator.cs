namespace Quenvell.Game;

public sealed class ResourcesMediator(Lazy<ResourcesManager> wallet, ResourcesDetailsSO catalogue)
{
    /// <summary>The live balances.</summary>
    public IReadOnlyDictionary<ResourceTypeEnum, double> GetPlayerResources() => wallet.Value.Resources;

    /// <summary>The live list of discovered resources, in the order of discovery.</summary>
    public IReadOnlyList<ResourceTypeEnum> GetPlayerDiscoveredResources() => wallet.Value.DiscoveredResources;

    /// <summary>Takes the whole price, or nothing if the player lacks any of it. The present balances count, whatever a button has shown before.</summary>
    public bool TryPay(IReadOnlyDictionary<ResourceTypeEnum, int> costs) => wallet.Value.TryPay(costs);

    /// <summary>Takes the whole price, or nothing if the player lacks any of it. Fractions are cut off.</summary>
    public bool TryPay(IReadOnlyDictionary<ResourceTypeEnum, double> costs) => TryPay(CollectionUtils.ToWholeAmounts(costs));

    public bool TryPay(ResourceTypeEnum resourceType, int cost) => TryPay(new Dictionary<ResourceTypeEnum, int> { [resourceType] = cost });

    public ResourceDetailsSO? GetResourceDetails(ResourceTypeEnum resourceType) => catalogue.Resources.GetValueOrDefault(resourceType);

    public ResourceDetailsWindowSO? GetResourceDetailsWindow(ResourceTypeEnum resourceType) => catalogue.ResourcesDetails.GetValueOrDefault(resourceType);

    public double ReturnResourceValue(ResourceTypeEnum resourceType) => GetPlayerResources().GetValueOrDefault(resourceType);

    public bool CheckIfPlayerHasRequiredResource(ResourceTypeEnum resourceType) => ReturnResourceValue(resourceType) > 0;

    public bool CheckIfPlayerHasRequiredResource(ResourceTypeEnum resourceType, double cost) => cost <= ReturnResourceValue(resourceType);

    public bool CheckIfPlayerHasRequiredResources<TAmount>(Dictionary<ResourceTypeEnum, TAmount> costs) where TAmount : INumber<TAmount>
    {
        foreach (var (resource, cost) in costs) if (!CheckIfPlayerHasRequiredResource(resource, double.CreateSaturating(cost))) return false;
        return true;
    }
}
