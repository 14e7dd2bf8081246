namespace Quenvell.Data;

/// <summary>
/// A producer that works in cycles by itself. A cycle takes its cost from the wallet when it begins, and pays its yield when it ends.
/// </summary>
/// <param name="UID">Identifies the producer and its timers.</param>
/// <param name="Seconds">Length of a cycle.</param>
public sealed record ProductionCycle(
    string UID, double Seconds, IReadOnlyDictionary<ResourceTypeEnum, int> Cost, IReadOnlyDictionary<ResourceTypeEnum, int> Yield);
