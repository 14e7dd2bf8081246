namespace Quenvell.Game.ECS;

/// <summary>
/// Runs the scenarios that managers request, one after another and one step per tick. Steps wait until the world is ready. A step that fails or has no system
/// is logged and skipped.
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

    /// <summary>
    /// Queues a scenario. If no other one is running, its first step starts now. Steps that are immediate are then complete when this returns.
    /// </summary>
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

    /// <summary>Starts the next step, and skips empty scenarios.</summary>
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
