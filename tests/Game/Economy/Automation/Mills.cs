namespace Quenvell.Tests;

/// <summary>Works in cycles. Each turns its cost into one iron or another yield.</summary>
internal sealed record Mill(
    string UID, double Seconds, ResourceTypeEnum Resource = ResourceTypeEnum.None, int Cost = 0,
    ResourceTypeEnum Yield = ResourceTypeEnum.Iron, int Amount = 1);

/// <summary>Producers with a predictable output, of a kind that the game itself doesn't have.</summary>
internal sealed class Mills(params Mill[] mills) : IProducers
{
    public string ProducerName => "Mill";

    public CompletedActionTypeEnum CycleTimer => CompletedActionTypeEnum.PlanetProduction;

    public CompletedActionTypeEnum PreviousCycleTimer => CompletedActionTypeEnum.PlanetProductionPrevious;

    public IEnumerable<ProductionCycle> GetCycles() => mills.Select(static mill => new ProductionCycle(
        mill.UID,
        mill.Seconds,
        mill.Resource == ResourceTypeEnum.None ? [] : new Dictionary<ResourceTypeEnum, int> { [mill.Resource] = mill.Cost },
        new Dictionary<ResourceTypeEnum, int> { [mill.Yield] = mill.Amount }));
}
