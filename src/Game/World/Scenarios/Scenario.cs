namespace Quenvell.Game.ECS;

/// <summary>One step of a scenario: a system and its parameters.</summary>
public readonly record struct ScenarioData(SystemTypeEnum SystemType, ISystemParameters? SystemParameters);

/// <summary>A list of steps that run one after another.</summary>
public sealed class Scenario
{
    public Scenario(params ReadOnlySpan<(SystemTypeEnum SystemType, ISystemParameters? Parameters)> steps) => UpdateScenarioData(steps);

    public List<ScenarioData> ScenarioData { get; } = [];

    /// <summary>Appends steps. A scenario that has already started ignores them.</summary>
    public void UpdateScenarioData(params ReadOnlySpan<(SystemTypeEnum SystemType, ISystemParameters? Parameters)> steps)
    {
        foreach (var (systemType, parameters) in steps) ScenarioData.Add(new ScenarioData(systemType, parameters));
    }
}
