namespace Quenvell.Game.ECS;

/// <summary>A system that scenarios can call upon.</summary>
public interface IScenarioSystem
{
    SystemStateComponentData State { get; }

    /// <summary>Its steps are done within the call that starts them.</summary>
    bool IsImmediate { get; }

    void Activate(ISystemParameters? parameters);

    /// <summary>Does the step that the system was activated for, if there is one.</summary>
    void RunStep();
}
