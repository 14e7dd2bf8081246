namespace Quenvell.Game;

/// <summary>What others may ask the wallet. Without a wallet nobody owns anything.</summary>
public sealed class ResourcesMediator
{
    public Func<Dictionary<ResourceTypeEnum, double>?>? ResourcesRequested { get; set; }

    public Func<List<ResourceTypeEnum>?>? ResourcesDiscoveredRequested { get; set; }

    public Func<ResourceTypeEnum, ResourceDetailsSO?>? ResourceDetailsRequested { get; set; }

    public Func<ResourceTypeEnum, ResourceDetailsWindowSO?>? ResourceDetailsWindowRequested { get; set; }

    /// <summary>The live balances.</summary>
    public Dictionary<ResourceTypeEnum, double>? GetPlayerResources() => ResourcesRequested?.Invoke();

    /// <summary>The live list of what was discovered, in that order.</summary>
    public List<ResourceTypeEnum>? GetPlayerDiscoveredResources() => ResourcesDiscoveredRequested?.Invoke();

    public ResourceDetailsSO? GetResourceDetails(ResourceTypeEnum resourceType) => ResourceDetailsRequested?.Invoke(resourceType);

    public ResourceDetailsWindowSO? GetResourceDetailsWindow(ResourceTypeEnum resourceType) => ResourceDetailsWindowRequested?.Invoke(resourceType);

    public double ReturnResourceValue(ResourceTypeEnum resourceType) => GetPlayerResources()?.GetValueOrDefault(resourceType) ?? 0;

    public bool CheckIfPlayerHasRequiredResource(ResourceTypeEnum resourceType) => ReturnResourceValue(resourceType) > 0;

    public bool CheckIfPlayerHasRequiredResource(ResourceTypeEnum resourceType, double cost) => cost <= ReturnResourceValue(resourceType);

    public bool CheckIfPlayerHasRequiredResources(Dictionary<ResourceTypeEnum, double> costs) =>
        costs.All(cost => CheckIfPlayerHasRequiredResource(cost.Key, cost.Value));

    public bool CheckIfPlayerHasRequiredResources(Dictionary<ResourceTypeEnum, int> costs) =>
        costs.All(cost => CheckIfPlayerHasRequiredResource(cost.Key, cost.Value));
}
