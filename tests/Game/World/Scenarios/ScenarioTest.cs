/*
 * Drives the scenario queue with small systems that write their words to a shared log. Start hands
 * over a scenario, Tick runs one update and returns what was written, and Said reads and empties
 * the log. A step that ran too early or too late therefore shows up as text in the wrong tick.
 */
namespace Quenvell.Tests;

public sealed class ScenarioTest
{
    private readonly List<string> _log = [];
    private readonly RecordedLog _warnings = new();
    private readonly ECSManagerSystem _queue;

    /// <summary>
    /// Only RecordsSystem is immediate. StarSpawnerSystem is absent, which gives the tests a step
    /// that no system can take.
    /// </summary>
    public ScenarioTest() => _queue = new ECSManagerSystem(
        () =>
        [
            new Writer(SystemTypeEnum.TilesSystem, _log),
            new Writer(SystemTypeEnum.LayerSystem, _log),
            new Writer(SystemTypeEnum.RecordsSystem, _log, true),
        ],
        new Logger<ECSManagerSystem>(_warnings));

    [Fact]
    public void Steps_run_one_a_tick_first_come_first_served()
    {
        _queue.IsWorldReady = true;
        Start((SystemTypeEnum.TilesSystem, "a"), (SystemTypeEnum.TilesSystem, "b"));
        // An empty scenario must not use up a tick, or "c" would come one later.
        Start();
        Start((SystemTypeEnum.LayerSystem, "c"));

        // The calls run from left to right: Said proves that nothing ran before the first update,
        // the last Tick that nothing is left.
        Assert.Equal(["", "a", "b", "c", ""], [Said(), Tick(), Tick(), Tick(), Tick()]);
        Assert.True(_queue.IsIdle);
    }

    [Fact]
    public void Records_are_in_place_when_the_call_returns()
    {
        _queue.IsWorldReady = true;
        Start((SystemTypeEnum.RecordsSystem, "a"), (SystemTypeEnum.RecordsSystem, "b"), (SystemTypeEnum.TilesSystem, "c"));
        // Only "a" runs within Start; "b" is immediate too, but still waits for its own tick
        // behind it.
        Assert.Equal(["a", "b", "c"], [Said(), Tick(), Tick()]);
    }

    [Fact]
    public void Requests_wait_until_the_world_is_ready()
    {
        Start((SystemTypeEnum.RecordsSystem, "a"));
        Assert.Equal("", Tick() + Tick());
        _queue.IsWorldReady = true;
        Assert.Equal("a", Tick());
    }

    [Fact]
    public void A_step_that_fails_or_has_no_system_is_logged_and_the_next_runs()
    {
        _queue.IsWorldReady = true;
        Start(
            (SystemTypeEnum.TilesSystem, "throw"), (SystemTypeEnum.StarSpawnerSystem, "lost"),
            (SystemTypeEnum.StarSpawnerSystem, "lost"), (SystemTypeEnum.TilesSystem, "a"));
        for (var i = 0; i < 6; i++) _queue.Update();

        Assert.Equal("a", Said());
        // One warning is for the exception, the other for the missing system, which is reported
        // once although two steps ask for it.
        Assert.Equal(2, _warnings.Warnings.Count);
        Assert.Contains("StarSpawnerSystem", _warnings.Warnings[1]);
    }

    private void Start(params (SystemTypeEnum System, string Text)[] steps) =>
        _queue.StartScenario(new Scenario([.. steps.Select(step => (step.System, (ISystemParameters?)new Words(step.Text)))]));

    private string Tick()
    {
        _queue.Update();
        return Said();
    }

    private string Said()
    {
        var said = string.Concat(_log);
        _log.Clear();
        return said;
    }

    private sealed record Words(string Text) : ISystemParameters;

    private sealed class Writer(SystemTypeEnum type, List<string> log, bool immediate = false) : ScenarioSystem<Words>(type)
    {
        public override bool IsImmediate => immediate;

        /// <summary>
        /// The exception comes before Add is called, so a failed step leaves no text.
        /// </summary>
        protected override void Run(Words parameters) =>
            log.Add(parameters.Text == "throw" ? throw new InvalidOperationException("broken") : parameters.Text);
    }
}
