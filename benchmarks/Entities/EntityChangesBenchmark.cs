/*
 * Takes a hundred thousand entities through creation, change and destruction, both directly on the
 * world and through noted commands. The actions share _entities and form a cycle in which each
 * leaves the world as the next needs it: marks are added before they are removed, and the last
 * action destroys what the one before it created. Moving or dropping one can break those after it.
 */
namespace Corvamere.Benchmarks;

/// <summary>What does it cost to create, change and destroy one of many entities?</summary>
public sealed class EntityChangesBenchmark : IBenchmark
{
    private const int Count = 100_000;

    private record struct Place(Vector3 Value);

    private record struct Drift(Vector3 Value);

    private record struct Age(int Value);

    private record struct Mark(int Value);

    private readonly World _world = new();
    private readonly Entity[] _entities = new Entity[Count];
    private readonly Commands _commands;

    public EntityChangesBenchmark() => _commands = _world.Commands(PlaybackPoint.EndSimulation);

    public void Run(Report report)
    {
        var times = Measure.Medians(
            100,
            () => ForEach((i, _) => _entities[i] = _world.Create(new Place(), new Drift(), new Age(i))),
            () => ForEach((i, entity) => _world.Add(entity, new Mark(i))),
            () => ForEach((_, entity) => _world.Remove<Mark>(entity)),
            () => Noted((i, entity) => _commands.Add(entity, new Mark(i))),
            () => Noted((_, entity) => _commands.Remove<Mark>(entity)),
            () => ForEach((_, entity) => _world.Destroy(entity)),
            () => Noted((i, _) =>
            {
                _entities[i] = _commands.Create();
                _commands.Add(_entities[i], new Place());
            }),
            () => Noted((_, entity) => _commands.Destroy(entity)));

        string[] questions =
        [
            "create with three components", "add a component", "remove it", "add, noted and made later", "remove, noted", "destroy", "create, noted",
            "destroy, noted",
        ];
        // In the order of the actions and questions above, so the three lists have to change
        // together.
        double[] goals = [30, 50, 50, 44, 44, 25, 44, 44];
        // Seconds for a whole pass become nanoseconds for one entity: 0.003 s / 100,000 * 1e9 = 30
        // ns.
        for (var i = 0; i < times.Length; i++) report.Add(questions[i], times[i] / Count * 1e9, "ns", goals[i]);
    }

    private void ForEach(Action<int, Entity> change)
    {
        for (var i = 0; i < Count; i++) change(i, _entities[i]);
    }

    private void Noted(Action<int, Entity> note)
    {
        ForEach(note);
        // Part of the timed action, so the result covers both noting the changes and making them.
        _commands.Play();
    }
}
