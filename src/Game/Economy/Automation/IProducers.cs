namespace Quenvell.Game;

/// <summary>
/// A feature whose things work in cycles. Bound with its interfaces, it takes part wherever income is reckoned or cycles are run:
/// while playing, after an absence, and where rates are shown. Features are paid and listed in their order.
/// </summary>
public interface IProducers
{
    /// <summary>What the player calls one of them, such as "Planet".</summary>
    string ProducerName { get; }

    /// <summary>What he hears that they made in his absence.</summary>
    string ProductsName => "Elements";

    /// <summary>The timer of a running cycle.</summary>
    CompletedActionTypeEnum CycleTimer => CompletedActionTypeEnum.ProducerCycle;

    /// <summary>The timer that never ends, and whose start tells when the latest cycle began.</summary>
    CompletedActionTypeEnum PreviousCycleTimer => CompletedActionTypeEnum.ProducerCyclePrevious;

    /// <summary>
    /// One for each that works now. Its cycles begin by themselves, the first with the next change of the wallet; what shall not wait for
    /// that calls <see cref="ProducerTimers.BeginCycle"/>.
    /// </summary>
    IEnumerable<ProductionCycle> GetCycles();
}
