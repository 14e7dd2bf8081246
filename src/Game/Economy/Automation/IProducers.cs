namespace Quenvell.Game;

/// <summary>
/// A feature with producers that work in cycles. It takes part wherever income is calculated or cycles run: while playing, after an absence, and where rates
/// are shown. Features are paid and listed in the order of their bindings.
/// </summary>
public interface IProducers
{
    /// <summary>The player's word for one of the producers, such as "Planet".</summary>
    string ProducerName { get; }

    /// <summary>What the producers make, for the news after an absence.</summary>
    string ProductsName => "Elements";

    CompletedActionTypeEnum CycleTimer { get; }

    /// <summary>A timer that never ends. Its start is the time when the latest cycle began.</summary>
    CompletedActionTypeEnum PreviousCycleTimer { get; }

    /// <summary>
    /// Returns a cycle for each producer that works now. Cycles begin by themselves, the first one with the next change of the wallet. Call <see
    /// cref="ProducerTimers.BeginCycle"/> to begin one without that delay.
    /// </summary>
    IEnumerable<ProductionCycle> GetCycles();
}
