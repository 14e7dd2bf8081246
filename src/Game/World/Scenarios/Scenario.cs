namespace Quenvell.Game.ECS;

/// <summary>One step of a scenario: a system and its parameters.</summary>
public readonly record struct ScenarioData(SystemTypeEnum SystemType, ISystemParameters? SystemParameters);

/// <summary>A list of steps that run one after another.</summary>
public sealed class Scenario
{
    public Scenario(params ReadOnlySpan<(SystemTypeEnum SystemType, ISystemParameters? Parameters)> steps)
    {
        foreach (var (systemType, parameters) in steps) ScenarioData.Add(new ScenarioData(systemType, parameters));
    }

    public List<ScenarioData> ScenarioData { get; } = [];
}
