namespace Quenvell.Game;

/// <summary>The two timers of whatever works in cycles.</summary>
internal static class ProducerTimers
{
    private const double Forever = 3_153_600_000;

    /// <summary>Lets a cycle run that ends after so many seconds. Nothing is taken for it.</summary>
    /// <param name="feature">Whose.</param>
    /// <param name="uid">The producer's.</param>
    /// <param name="seconds">From its beginning.</param>
    /// <param name="signalBus">Tells the timers.</param>
    /// <param name="since">In Unix seconds, if it began while nobody played.</param>
    public static void BeginCycle(this IProducers feature, string uid, double seconds, SignalBus signalBus, double? since = null)
    {
        feature.ForgetCycle(uid, signalBus);
        signalBus.Fire(new RegisterTimeSignal { UID = uid, Id = feature.CycleTimer, Duration = seconds, Since = since });
        signalBus.Fire(new RegisterTimeSignal { UID = uid, Id = feature.PreviousCycleTimer, Duration = Forever, Since = since });
    }

    /// <summary>As if no cycle had ever begun.</summary>
    public static void ForgetCycle(this IProducers feature, string uid, SignalBus signalBus)
    {
        signalBus.Fire(new RemoveTimeSignal { GUID = uid, CompletedActionTypeID = feature.CycleTimer });
        signalBus.Fire(new RemoveTimeSignal { GUID = uid, CompletedActionTypeID = feature.PreviousCycleTimer });
    }
}
