namespace Quenvell.Game.ECS;

/// <summary>One step: the system that takes it, and what it is told.</summary>
public readonly record struct ScenarioData(SystemTypeEnum SystemType, ISystemParameters? SystemParameters);

/// <summary>Steps for the world's systems, taken one after the other.</summary>
public sealed class Scenario
{
    public Scenario(params ReadOnlySpan<(SystemTypeEnum SystemType, ISystemParameters? Parameters)> steps) => UpdateScenarioData(steps);

    public List<ScenarioData> ScenarioData { get; } = [];

    /// <summary>Adds steps behind those that are there. A scenario that already runs does not see them.</summary>
    public void UpdateScenarioData(params ReadOnlySpan<(SystemTypeEnum SystemType, ISystemParameters? Parameters)> steps)
    {
        foreach (var (systemType, parameters) in steps) ScenarioData.Add(new ScenarioData(systemType, parameters));
    }
}
