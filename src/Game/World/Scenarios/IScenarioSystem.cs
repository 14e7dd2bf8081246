namespace Quenvell.Game.ECS;

/// <summary>A system that runs steps of scenarios.</summary>
public interface IScenarioSystem
{
    SystemStateComponentData State { get; }

    /// <summary>Whether a step runs as soon as it is activated, not in a later tick.</summary>
    bool IsImmediate { get; }

    void Activate(ISystemParameters? parameters);

    /// <summary>Runs the activated step, if there is one.</summary>
    void RunStep();
}
