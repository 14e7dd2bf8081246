namespace Quenvell.Game;

/// <summary>The two timers of whatever works in cycles.</summary>
internal static class ProducerTimers
{
    private const double Forever = 3_153_600_000;

    /// <summary>Lets a cycle run that takes so many seconds, of which some may have passed. Nothing is taken for it.</summary>
    public static void BeginCycle(this IProducers feature, string uid, double seconds, SignalBus signalBus, double elapsed = 0)
    {
        feature.ForgetCycle(uid, signalBus);
        signalBus.Fire(new RegisterTimeSignal { UID = uid, Id = feature.CycleTimer, Duration = seconds, Elapsed = elapsed });
        signalBus.Fire(new RegisterTimeSignal { UID = uid, Id = feature.PreviousCycleTimer, Duration = Forever, Elapsed = elapsed });
    }

    /// <summary>As if no cycle had ever begun.</summary>
    public static void ForgetCycle(this IProducers feature, string uid, SignalBus signalBus)
    {
        signalBus.Fire(new RemoveTimeSignal { GUID = uid, CompletedActionTypeID = feature.CycleTimer });
        signalBus.Fire(new RemoveTimeSignal { GUID = uid, CompletedActionTypeID = feature.PreviousCycleTimer });
    }
}
