namespace Quenvell.Game;

/// <summary>What others may ask the wallet. Without a wallet nobody owns anything.</summary>
public sealed class ResourcesMediator
{
    public Func<Dictionary<ResourceTypeEnum, double>?>? ResourcesRequested { get; set; }

    public Func<List<ResourceTypeEnum>?>? ResourcesDiscoveredRequested { get; set; }

    public Func<IReadOnlyDictionary<ResourceTypeEnum, int>, bool>? PaymentRequested { get; set; }

    public Func<ResourceTypeEnum, ResourceDetailsSO?>? ResourceDetailsRequested { get; set; }

    public Func<ResourceTypeEnum, ResourceDetailsWindowSO?>? ResourceDetailsWindowRequested { get; set; }

    /// <summary>The live balances.</summary>
    public Dictionary<ResourceTypeEnum, double>? GetPlayerResources() => ResourcesRequested?.Invoke();

    /// <summary>The live list of what was discovered, in that order.</summary>
    public List<ResourceTypeEnum>? GetPlayerDiscoveredResources() => ResourcesDiscoveredRequested?.Invoke();

    /// <summary>Takes the whole price, or nothing when the player lacks any of it. What a button showed before does not count.</summary>
    public bool TryPay(IReadOnlyDictionary<ResourceTypeEnum, int> costs) => PaymentRequested?.Invoke(costs) is true;

    /// <summary>The same for prices out of tables.</summary>
    public bool TryPay(IReadOnlyDictionary<ResourceTypeEnum, double> costs) => TryPay(costs.ToDictionary(static cost => cost.Key, static cost => (int)cost.Value));

    public bool TryPay(ResourceTypeEnum resourceType, int cost) => TryPay(new Dictionary<ResourceTypeEnum, int> { [resourceType] = cost });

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
