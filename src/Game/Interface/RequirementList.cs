namespace Quenvell.UI;

/// <summary>All that something costs. It follows the wallet.</summary>
public sealed class RequirementList : SceneComponent
{
    [Content] private readonly ItemList _costs = null!;

    private SignalBus _signalBus = null!;

    /// <summary>Whether the player has enough of everything may be different now.</summary>
    public event Action? Changed;

    /// <summary>The player has enough of everything.</summary>
    public bool IsCovered => _costs.Rows.All(row => row.Get<Requirement>()!.IsCovered);

    public void Init(SignalBus signalBus) => _signalBus = signalBus;

    public void Show(IReadOnlyDictionary<ResourceTypeEnum, int> costs)
    {
        _costs.Show<Requirement, KeyValuePair<ResourceTypeEnum, int>>([.. costs], (row, cost) => row.Show(cost.Key, cost.Value));
        Changed?.Invoke();
    }

    protected override void Enabled() => _signalBus.Subscribe<UpdateResourceViewsSignal>(() => Changed?.Invoke(), WhileEnabled);
}
