using System.Text;

namespace Corvamere.Engine;

/// <summary>Runs the systems of the world group by group, and makes the noted changes at the playback points between the groups.</summary>
public sealed class WorldSystems : ITickStep
{
    private readonly World _world;
    private readonly ILogger _logger;
    private readonly SystemEntry[][] _groups;

    public WorldSystems(World world, FixedStep fixedStep, IEnumerable<IWorldSystem> systems, ILogger<WorldSystems> logger)
    {
        (_world, _logger) = (world, logger);
        SystemEntry[] all = [.. systems.Prepend(fixedStep).Distinct().Select(system => new SystemEntry(system, world))];
        _groups = [.. Enum.GetValues<SystemGroup>().Select(group => SystemOrder.Sort([.. all.Where(entry => entry.Group == group)]))];
        all[0].Written = [.. _groups[(int)SystemGroup.FixedStep].SelectMany(static entry => entry.Written)];
        fixedStep.Run = () => Run(SystemGroup.FixedStep);
    }

    public TickStage Stage => TickStage.World;

    public void Run()
    {
        _world.Commands(PlaybackPoint.BeginInitialization).Play();
        Run(SystemGroup.Initialization);
        _world.Commands(PlaybackPoint.BeginSimulation).Play();
        Run(SystemGroup.Simulation);
        Run(SystemGroup.LateSimulation);
        _world.Commands(PlaybackPoint.EndSimulation).Play();
        Run(SystemGroup.Presentation);
    }

    /// <summary>Returns pairs of systems that write the same component in no fixed order.</summary>
    public IReadOnlyList<string> Conflicts() => [.. _groups.SelectMany(SystemOrder.Conflicts)];

    /// <summary>Returns a list of all systems in the order in which they run.</summary>
    public override string ToString()
    {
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
}
