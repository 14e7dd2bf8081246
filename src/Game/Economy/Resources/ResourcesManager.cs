/*
 * Keeps one balance per resource and changes it when one of four signals arrives. The handlers
 * book through SetBalance, which also notes the resource in WalletNews, and then save.
 * ResourceSignal and ResourcesSignal can be boosted, and lead to discovery and a report of
 * spending, which the two bonus signals skip. Initialize must come before any payment, since it
 * loads the saved fields and subscribes the handlers.
 */
namespace Quenvell.Game;

/// <summary>The wallet, which is the only place that changes balances. Other features pay and charge through its signals, and ask the mediator.</summary>
public sealed class ResourcesManager(
    SaveManager saveManager, SignalBus signalBus, Lifetime lifetime, GlobalBoosters boosters, ResourceDiscovery discovery, WalletNews news)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.ResourcesManager), IInitializable
{
    private const int StartingSkipits = 3;

    [SaveField] private Dictionary<ResourceTypeEnum, double> _resourcesDictionary = new() { [ResourceTypeEnum.Skipits] = StartingSkipits };
    [SaveField] private List<ResourceTypeEnum> _discoveredResources = [];

    /// <summary>The live balances.</summary>
    public Dictionary<ResourceTypeEnum, double> Resources => _resourcesDictionary;

    /// <summary>The live list of discovered resources, in the order of discovery.</summary>
    public List<ResourceTypeEnum> DiscoveredResources => _discoveredResources;

    public void Initialize()
    {
        LoadFields();
        // Gives resources that the save doesn't hold a balance of 0, and leaves loaded balances
        // alone.
        foreach (var resource in Enum.GetValues<ResourceTypeEnum>()) if (resource != ResourceTypeEnum.None) _resourcesDictionary.TryAdd(resource, 0);
        signalBus.Subscribe<ResourceSignal>(OnResource, lifetime);
        signalBus.Subscribe<ResourcesSignal>(OnResources, lifetime);
        signalBus.Subscribe<BonusResourcesSignal>(OnBonusResources, lifetime);
        signalBus.Subscribe<BonusResourceSignal>(OnBonusResource, lifetime);
    }

    /// <summary>Takes the whole price, or nothing if the player lacks any of it.</summary>
    public bool TryPay(IReadOnlyDictionary<ResourceTypeEnum, int> costs)
    {
        // All costs are checked before anything is charged, so a price is never taken in part.
        if (costs.Any(cost => cost.Value > _resourcesDictionary.GetValueOrDefault(cost.Key))) return false;
        var expense = costs.Where(static cost => cost.Value > 0).ToDictionary(static cost => cost.Key, static cost => -cost.Value);
        // OnResources books the expense. Boost leaves negative amounts alone, so the price stays
        // exact. A price without positive costs sends nothing and counts as paid.
        if (expense.Count > 0) signalBus.Fire(ResourcesSignal.Add(expense));
        return true;
    }

    /// <summary>The balance changes before any other signal is sent, so that nothing can be spent twice.</summary>
    private void OnResource(ResourceSignal signal)
    {
        Apply(signal.ResourceOperationType, signal.ResourceType, signal.Value, isExact: false);
        // The cast cuts off fractions: -2.7 is reported as -2, and -0.5 not at all.
        ReportSpending(new Dictionary<ResourceTypeEnum, int> { [signal.ResourceType] = (int)signal.Value });
        discovery.Discover(signal.ResourceType, _discoveredResources);
        SaveFields(forceImmediateWrite: true);
    }

    private void OnResources(ResourcesSignal signal)
    {
        // Books every amount first, so that whoever hears of a discovery or of spending finds the
        // whole change in the balances.
        foreach (var (resource, amount) in signal.Resources) Apply(signal.ResourceOperationType, resource, amount, signal.IsExact);
        foreach (var resource in signal.Resources.Keys) discovery.Discover(resource, _discoveredResources);
        ReportSpending(signal.Resources);
        SaveFields(forceImmediateWrite: true);
    }

    private void OnBonusResource(BonusResourceSignal signal)
    {
        Add(signal.ResourceType, signal.Value);
        SaveFields(signal.IsForceSave);
    }

    private void OnBonusResources(BonusResourcesSignal signal)
    {
        foreach (var (resource, amount) in signal.Resources) Add(resource, amount);
        SaveFields(signal.IsForceSave);
    }

    private void Apply(ResourceOperationTypeEnum operation, ResourceTypeEnum resource, double amount, bool isExact)
    {
        // Only added amounts are boosted: with a factor of 2, 50 becomes 100, while Set takes 50
        // as it is.
        if (operation == ResourceOperationTypeEnum.Add) Add(resource, isExact ? amount : boosters.Boost(resource, amount));
        else if (operation == ResourceOperationTypeEnum.Set) SetBalance(resource, amount);
    }

    /// <summary>
    /// A charge above the balance leaves 0, so 30 - 50 doesn't become -20. The upper limit keeps
    /// the sum from becoming infinite.
    /// </summary>
    private void Add(ResourceTypeEnum resource, double amount) =>
        SetBalance(resource, Math.Clamp(_resourcesDictionary.GetValueOrDefault(resource) + amount, 0, double.MaxValue));

    private void SetBalance(ResourceTypeEnum resource, double balance)
    {
        if (resource == ResourceTypeEnum.None) return;
        _resourcesDictionary[resource] = balance;
        // Only marks the resource. WalletNews reads the balance later, so several changes in a
        // tick give one report with the last value.
        news.Note(resource);
    }

    /// <summary>The first amount decides whether the whole change counts as spending.</summary>
    private void ReportSpending(Dictionary<ResourceTypeEnum, int> resources)
    {
        // The amounts keep their negative sign, which the receiver has to turn.
        if (resources.Count > 0 && resources.First().Value < 0) signalBus.Fire(new SpendResourcesDailyTaskSignal { Resource = resources });
    }
}
