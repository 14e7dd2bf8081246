namespace Quenvell.Game;

/// <summary>Tells at the end of a short booster how much the player has brought home with it.</summary>
internal sealed class BoosterHarvest(GlobalBoosters boosters, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    /// <summary>Weaker boosters run for so long that the player does many other things meanwhile.</summary>
    private const int LeastFactor = 4;

    /// <summary>A single load may have been unloaded by chance.</summary>
    private const int FewestLoads = 2;

    private readonly Dictionary<ResourceTypeEnum, int> _home = [];
    private int _factor;
    private int _loads;

    public void Initialize()
    {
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
            signalBus.Fire(new TriumphSignal($"×{_factor} IS OVER", $"{ResourceTexts.Tell(resource, amount)} brought home", ""));
        _home.Clear();
        _loads = 0;
    }
}
