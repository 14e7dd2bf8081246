namespace Quenvell.Game;

/// <summary>
/// Runs the cycles of planets, regions and civilizations, wherever the player is. A cycle takes its cost when it begins, and pays when its timer ends. The next
/// one begins as soon as the wallet has the cost.
/// </summary>
public sealed class OffscreenManager(
    IEnumerable<IProducers> producers, OfflineMediator offline, ResourcesMediator wallet, GlobalBoosters boosters, TimeManager timers,
    SignalBus signalBus, Lifetime lifetime)
    : IInitializable, ITickable
{
    private bool _hasWalletChanged = true;

    public void Initialize()
    {
        signalBus.Subscribe<UpdateTimeSignal>(OnTimerEnded, lifetime);
        signalBus.Subscribe<UpdateResourceViewsSignal>(() => _hasWalletChanged = true, lifetime);
    }

    /// <summary>Waits until an absence is paid, since this decides where each cycle stands.</summary>
    public void Tick()
    {
        if (!_hasWalletChanged || !offline.IsOfflineCalculated()) return;
        _hasWalletChanged = false;
        foreach (var feature in producers)
        {
            foreach (var cycle in feature.GetCycles().ToList())
            {
                if (!timers.HasTimer(cycle.UID, feature.CycleTimer) && wallet.TryPay(cycle.Cost))
                    feature.BeginCycle(cycle.UID, cycle.Seconds, signalBus);
            }
        }
    }

    private void OnTimerEnded(UpdateTimeSignal signal)
    {
        foreach (var feature in producers)
        {
            if (feature.CycleTimer != signal.Id || feature.GetCycles().FirstOrDefault(cycle => cycle.UID == signal.GUID) is not { } cycle) continue;
            boosters.Pay(cycle.Yield, signal.Ended);
        }
    }
}
