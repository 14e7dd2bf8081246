/*
 * Splits a step into two calls: Activate stores the parameters and arms the system, then RunStep
 * runs it once. Both work on _state, whose flags tell whether the step is pending or completed.
 */
namespace Quenvell.Game.ECS;

/// <summary>Base class of systems that run once for each step of a scenario.</summary>
public abstract class ScenarioSystem<TParameters>(SystemTypeEnum systemType) : IScenarioSystem
    where TParameters : class, ISystemParameters
{
    private SystemStateComponentData _state = new() { SystemType = systemType };
    private TParameters _parameters = null!;

    /// <summary>
    /// Returns a copy because the state is a struct, so callers must read it again to see progress.
    /// </summary>
    public SystemStateComponentData State => _state;

    public virtual bool IsImmediate => false;

    public void Activate(ISystemParameters? parameters)
    {
        // Null or a wrong type throws here, before the flags change.
        _parameters = parameters as TParameters
            ?? throw new InvalidCastException($"{_state.SystemType} takes {typeof(TParameters).Name}, not {parameters?.GetType().Name ?? "nothing"}.");
        _state.IsSystemActive = true;
        _state.IsJobCompleted = false;
    }

    public void RunStep()
    {
        if (!_state.IsSystemActive) return;
        // Cleared before Run, so another RunStep does nothing until the next Activate, even if Run
        // throws.
        _state.IsSystemActive = false;
        try
        {
            Run(_parameters);
        }
        finally
        {
            // A failed step must not block the following ones.
            _state.IsJobCompleted = true;
        }
    }

    protected abstract void Run(TParameters parameters);
}
