namespace Quenvell.Game.ECS;

/// <summary>The base of systems that do one thing each time that a scenario asks for it.</summary>
public abstract class ScenarioSystem<TParameters>(SystemTypeEnum systemType) : IScenarioSystem
    where TParameters : class, ISystemParameters
{
    private SystemStateComponentData _state = new() { SystemType = systemType };
    private TParameters _parameters = null!;

    public SystemStateComponentData State => _state;

    public virtual bool IsImmediate => false;

    public void Activate(ISystemParameters? parameters)
    {
        _parameters = parameters as TParameters
            ?? throw new InvalidCastException($"{_state.SystemType} takes {typeof(TParameters).Name}, not {parameters?.GetType().Name ?? "nothing"}.");
        _state.IsSystemActive = true;
        _state.IsJobCompleted = false;
    }

    public void RunStep()
    {
        if (!_state.IsSystemActive) return;
        _state.IsSystemActive = false;
        try
        {
            Run(_parameters);
        }
        finally
        {
            // A step that fails must not hold up those behind it.
            _state.IsJobCompleted = true;
        }
    }

    protected abstract void Run(TParameters parameters);
}
