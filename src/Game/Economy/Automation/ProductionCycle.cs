namespace Quenvell.Data;

/// <summary>Something that works in cycles by itself: a cycle takes its cost from the wallet when it begins, and pays its yield when it ends.</summary>
/// <param name="UID">The producer's. Its timers bear it too.</param>
/// <param name="Seconds">The length of a cycle.</param>
/// <param name="Cost">Empty for what costs nothing.</param>
/// <param name="Yield">What the wallet gets.</param>
public sealed record ProductionCycle(
    string UID, double Seconds, IReadOnlyDictionary<ResourceTypeEnum, int> Cost, IReadOnlyDictionary<ResourceTypeEnum, int> Yield);
