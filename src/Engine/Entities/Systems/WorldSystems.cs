using System.Text;

namespace Corvamere.Engine;

/// <summary>Runs the systems of the world group by group, and makes the noted changes at the playback points between the groups.</summary>
public sealed class WorldSystems : ITickStep
{
    private readonly World _world;
    private readonly FixedStep _fixedStep;
    private readonly ILogger _logger;
    private readonly List<SystemEntry> _registered = [];
    private readonly SystemEntry[][] _groups = new SystemEntry[Enum.GetValues<SystemGroup>().Length][];
    private bool _changed = true;

    public WorldSystems(World world, FixedStep fixedStep, IEnumerable<IWorldSystem> systems, ILogger<WorldSystems> logger)
    {
        (_world, _fixedStep, _logger) = (world, fixedStep, logger);
        foreach (var system in systems) Add(system);
        if (!_registered.Exists(entry => entry.System == fixedStep)) _registered.Insert(0, new SystemEntry(fixedStep, world));
        fixedStep.Run = () => Run(SystemGroup.FixedStep);
    }

    public TickStage Stage => TickStage.World;

    /// <summary>Adds a system, which runs from the next tick on.</summary>
    public void Add(IWorldSystem system)
    {
        _registered.Add(new SystemEntry(system, _world));
        _changed = true;
    }

    /// <summary>Removes a system, which doesn't run from the next tick on.</summary>
    public void Remove(IWorldSystem system) => _changed |= _registered.RemoveAll(entry => entry.System == system) > 0;

    public void Run()
    {
        if (_changed) Arrange();
        _world.Commands(PlaybackPoint.BeginInitialization).Play();
        Run(SystemGroup.Initialization);
        _world.Commands(PlaybackPoint.BeginSimulation).Play();
        Run(SystemGroup.Simulation);
        Run(SystemGroup.LateSimulation);
        _world.Commands(PlaybackPoint.EndSimulation).Play();
        Run(SystemGroup.Presentation);
    }

    /// <summary>Returns pairs of systems that write the same component in no fixed order.</summary>
    public IReadOnlyList<string> Conflicts()
    {
        if (_changed) Arrange();
        return [.. _groups.SelectMany(SystemOrder.Conflicts)];
    }

    /// <summary>Returns a list of all systems in the order in which they run.</summary>
    public override string ToString()
    {
        if (_changed) Arrange();
        var text = new StringBuilder();
        foreach (var group in Enum.GetValues<SystemGroup>())
        {
            text.AppendLine(group.ToString());
            foreach (var entry in _groups[(int)group]) text.Append("  ").AppendLine(entry.ToString());
        }

        return text.ToString();
    }

    private void Run(SystemGroup group)
    {
        foreach (var entry in _groups[(int)group]) entry.Run(_logger);
    }

    private void Arrange()
    {
        foreach (var group in Enum.GetValues<SystemGroup>())
            _groups[(int)group] = SystemOrder.Sort(_registered.FindAll(entry => entry.Group == group));

        var inner = _groups[(int)SystemGroup.FixedStep];
        _registered.Find(entry => entry.System == _fixedStep)!.Written = [.. inner.SelectMany(entry => entry.Written)];
        _changed = false;
    }
}
