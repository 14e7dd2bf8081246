namespace Quenvell.Game;

/// <summary>Sets the two timers of producers that work in cycles.</summary>
internal static class ProducerTimers
{
    private const double Forever = 3_153_600_000;

    /// <summary>Begins a cycle of this length. Nothing is taken from the wallet.</summary>
    /// <param name="since">The beginning in Unix seconds, if the cycle began while the game was closed. Null for now.</param>
    public static void BeginCycle(this IProducers feature, string uid, double seconds, SignalBus signalBus, double? since = null)
    {
        feature.ForgetCycle(uid, signalBus);
        signalBus.Fire(new RegisterTimeSignal { UID = uid, Id = feature.CycleTimer, Duration = seconds, Since = since });
        signalBus.Fire(new RegisterTimeSignal { UID = uid, Id = feature.PreviousCycleTimer, Duration = Forever, Since = since });
    }

    /// <summary>Removes both timers, as if no cycle had ever begun.</summary>
    public static void ForgetCycle(this IProducers feature, string uid, SignalBus signalBus)
    {
        signalBus.Fire(new RemoveTimeSignal { GUID = uid, CompletedActionTypeID = feature.CycleTimer });
        signalBus.Fire(new RemoveTimeSignal { GUID = uid, CompletedActionTypeID = feature.PreviousCycleTimer });
    }
}
