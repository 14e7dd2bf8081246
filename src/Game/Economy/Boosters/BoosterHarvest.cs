namespace Quenvell.Game;

/// <summary>
/// Tells at the end of a short booster how much the player has brought home with it. The strongest one is a race, so the player can beat their own record.
/// </summary>
internal sealed class BoosterHarvest(SaveManager saveManager, GlobalBoosters boosters, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.BoosterHarvest), IInitializable
{
    /// <summary>Weaker boosters run for so long that the player does many other things meanwhile.</summary>
    private const int LeastFactor = 4;

    private const int FactorOfRace = 10;

    /// <summary>A single load may have been unloaded by chance.</summary>
    private const int FewestLoads = 2;

    [SaveField] private Dictionary<ResourceTypeEnum, int> _records = [];

    private readonly Dictionary<ResourceTypeEnum, int> _home = [];
    private int _factor;
    private int _loads;

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<PlayerStorageUnloadSignal>(OnUnload, lifetime);
        boosters.Watch(OnChange, lifetime);
    }

    private void OnUnload(PlayerStorageUnloadSignal signal)
    {
        if (boosters.Factor < LeastFactor) return;
        _factor = boosters.Factor;
        _loads++;
        foreach (var (resource, amount) in signal.Resources)
            CollectionUtils.AddValueToResources(_home, resource, int.CreateSaturating(boosters.Boost(resource, amount)));
    }

    private void OnChange()
    {
        if (_loads == 0 || boosters.Factor == _factor) return;
        var (resource, amount) = _home.MaxBy(static pair => pair.Value);
        if (_loads >= FewestLoads)
            signalBus.Fire(new TriumphSignal($"×{_factor} IS OVER", $"{ResourceTexts.Tell(resource, amount)} brought home", CompareRace(resource, amount)));
        _home.Clear();
        _loads = 0;
    }

    private string CompareRace(ResourceTypeEnum resource, int amount)
    {
        if (_factor != FactorOfRace) return "";
        var record = _records.GetValueOrDefault(resource);
        if (amount <= record) return $"Your record is {NumberUtils.ToShortScale(record)}";
        _records[resource] = amount;
        SaveFields(forceImmediateWrite: false);
        return record == 0 ? "Your first record" : "A new record";
    }
}
