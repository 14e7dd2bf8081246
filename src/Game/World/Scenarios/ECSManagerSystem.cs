namespace Quenvell.Game.ECS;

/// <summary>
/// Carries the managers' requests into the world: scenarios wait in line, and each step gets a tick of its own.
/// Until the world's content is there, steps wait; afterwards one without a system, or one that fails, is logged and left out.
/// </summary>
[RunsIn(SystemGroup.Initialization)]
public sealed class ECSManagerSystem(Func<IEnumerable<IScenarioSystem>> systems, ILogger<ECSManagerSystem> logger) : IWorldSystem
{
    private readonly Queue<Scenario> _scenarios = new();
    private readonly Queue<ScenarioData> _currentScenario = new();
    private readonly HashSet<SystemTypeEnum> _reportedMissing = [];
    private Dictionary<SystemTypeEnum, IScenarioSystem>? _systems;
    private IScenarioSystem? _currentSystem;
    private ScenarioData? _waitingStep;

    public bool IsIdle => _scenarios.Count == 0;

    /// <summary>Whether the world's content is loaded.</summary>
    public bool IsWorldReady { get; set; }

    /// <summary>Queues a scenario. If nothing else runs, its first step is started now, so that records are in place when this returns.</summary>
    public void StartScenario(Scenario scenario)
    {
        _scenarios.Enqueue(scenario);
        if (_scenarios.Count > 1) return;
        TakeSteps();
        Advance();
    }

    public void Update()
    {
        if (IsIdle) return;
        if (_waitingStep is not null) Activate();
        else if (_currentSystem is null or { State.IsJobCompleted: true }) Advance();
        Run();
    }

    /// <summary>Starts the next step there is, dropping what is empty on the way.</summary>
    private void Advance()
    {
        _currentSystem = null;
        while (_currentScenario.Count == 0)
        {
            _scenarios.Dequeue();
            if (IsIdle) return;
            TakeSteps();
        }

        _waitingStep = _currentScenario.Dequeue();
        Activate();
    }

    private void Activate()
    {
        if (!IsWorldReady) return;
        var step = _waitingStep!.Value;
        _waitingStep = null;
        _systems ??= systems().ToDictionary(static system => system.State.SystemType);
        if (!_systems.TryGetValue(step.SystemType, out _currentSystem))
        {
            if (_reportedMissing.Add(step.SystemType)) logger.LogWarning("No system takes the step {Step}; it is left out.", step.SystemType);
            return;
        }

        Guard(_currentSystem, step.SystemParameters, static (system, parameters) => system.Activate(parameters));
        if (_currentSystem is { IsImmediate: true }) Run();
    }

    private void Run()
    {
        if (_currentSystem is { } system) Guard(system, null, static (system, _) => system.RunStep());
    }

    private void TakeSteps()
    {
        foreach (var step in _scenarios.Peek().ScenarioData) _currentScenario.Enqueue(step);
    }

    private void Guard(IScenarioSystem system, ISystemParameters? parameters, Action<IScenarioSystem, ISystemParameters?> call)
    {
        try
        {
            call(system, parameters);
        }
        catch (Exception exception)
        {
            logger.LogError(exception, "The step {Step} failed; the next one goes on.", system.State.SystemType);
            _currentSystem = null;
        }
    }
}
