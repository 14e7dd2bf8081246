namespace Quenvell.Game;

/// <summary>
/// A feature whose things work in cycles. Bound with its interfaces, it takes part wherever income is reckoned or cycles are run:
/// while playing, after an absence, and where rates are shown.
/// </summary>
public interface IProducers
{
    /// <summary>Where its income belongs.</summary>
    ProducerTypeEnum ProducerType { get; }

    /// <summary>The timer of a running cycle.</summary>
    CompletedActionTypeEnum CycleTimer { get; }

    /// <summary>The timer that never ends, and whose start tells when the latest cycle began.</summary>
    CompletedActionTypeEnum PreviousCycleTimer { get; }

    /// <summary>
    /// One for each that works now. Its cycles begin by themselves, the first with the next change of the wallet; what shall not wait for
    /// that calls <see cref="ProducerTimers.BeginCycle"/>.
    /// </summary>
    IEnumerable<ProductionCycle> GetCycles();
}
