/*
 * Each round makes a batch of changes and then compares the two sides by count, existence,
 * components and query order. Changes go either straight to the world or through commands that are
 * played at the end of the round, while the dictionaries are updated at once in both cases. The
 * two may therefore differ within a round and are compared after playback.
 */
namespace Corvamere.Engine.Tests;

/// <summary>Applies random changes to a world and to plain dictionaries, and expects the same answers from both.</summary>
public sealed class WorldModelTest
{
    private readonly record struct Mass(int Value);

    private readonly record struct Charge(long Value);

    private readonly record struct Marked;

    private readonly World _world = new();
    /// <summary>
    /// Holds living entities with their components by type; a missing key means that the entity was
    /// destroyed.
    /// </summary>
    private readonly Dictionary<Entity, Dictionary<Type, object>> _model = [];
    /// <summary>
    /// Keeps destroyed entities too, so that stale handles go on being used and checked.
    /// </summary>
    private readonly List<Entity> _everMade = [];

    /// <summary>
    /// Fixed seeds make a failure repeatable: two runs change the world directly, two go through
    /// commands.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(3, true)]
    [InlineData(4, true)]
    public void After_random_changes_the_world_contains_the_same_as_a_simple_model(int seed, bool throughCommands)
    {
        var random = new Random(seed);
        for (var round = 0; round < 60; round++)
        {
            var commands = throughCommands ? _world.Commands(PlaybackPoint.EndSimulation) : null;
            for (var change = 0; change < 60; change++) Change(random, commands);
            commands?.Play();
            Compare();
        }
    }

    private void Change(Random random, Commands? commands)
    {
        var value = random.Next(1000);
        // Until something has been made, 0 forces a creation; after that, 0 to 2 create, which is
        // three in ten.
        var choice = _everMade.Count == 0 ? 0 : random.Next(10);
        // Creation is immediate even in the runs with commands. The new entity then falls into the
        // first case below and gets a Mass.
        var entity = choice < 3 ? _world.Create() : _everMade[random.Next(_everMade.Count)];
        if (choice < 3)
        {
            _everMade.Add(entity);
            _model[entity] = [];
        }

        // The entity is destroyed, or its destruction waits in the commands. Adding to it and
        // destroying it again must change nothing, so the model is left alone.
        if (!_model.TryGetValue(entity, out var components))
        {
            commands?.Add(entity, new Mass(value));
            commands?.Destroy(entity);
            return;
        }

        switch (choice)
        {
            case < 5: Add(entity, components, new Mass(value), commands); break;
            case 5: Add(entity, components, new Charge(value), commands); break;
            case 6: Add(entity, components, $"named {value}", commands); break;
            case 7: Add(entity, components, new Marked(), commands); break;
            // A third of these draws destroy the entity, for example value 999; the others, such
            // as 998, go on to remove its Mass.
            case 8 when value % 3 == 0:
                _model.Remove(entity);
                if (commands is null) _world.Destroy(entity);
                else commands.Destroy(entity);
                break;
            case 8: Remove<Mass>(entity, components, commands); break;
            default: Remove<string>(entity, components, commands); break;
        }
    }

    /// <summary>
    /// An existing component of the type is replaced, in the model by the indexer and in the world
    /// by Add.
    /// </summary>
    private void Add<T>(Entity entity, Dictionary<Type, object> components, T component, Commands? commands) where T : notnull
    {
        components[typeof(T)] = component;
        if (commands is null) _world.Add<T>(entity, component);
        else commands.Add<T>(entity, component);
    }

    /// <summary>
    /// The component may be absent, in which case the model ignores the call and the world has to
    /// do the same.
    /// </summary>
    private void Remove<T>(Entity entity, Dictionary<Type, object> components, Commands? commands)
    {
        components.Remove(typeof(T));
        if (commands is null) _world.Remove<T>(entity);
        else commands.Remove<T>(entity);
    }

    private void Compare()
    {
        Assert.Equal(_model.Count, _world.Count);
        Assert.All(_everMade, entity => Assert.Equal(_model.ContainsKey(entity), _world.Exists(entity)));
        Compare<Mass>();
        Compare<Charge>();
        Compare<string>();
        Compare<Marked>();

        var both = _model.Where(pair => pair.Value.ContainsKey(typeof(Mass)) && !pair.Value.ContainsKey(typeof(string))).Select(pair => pair.Key);
        // Ordered by Born and not by Id, because ids are used again after a destruction and so do
        // not tell age.
        Assert.Equal(both.OrderBy(entity => entity.Born), List(_world.Query<Mass>().Without<string>()));
    }

    private void Compare<T>()
    {
        var expected = _model.Where(pair => pair.Value.ContainsKey(typeof(T))).ToDictionary(pair => pair.Key, pair => (T)pair.Value[typeof(T)]);
        var found = new Dictionary<Entity, T>();
        foreach (var archetype in _world.Query<T>())
        {
            // Entities and components of an archetype are parallel: index i in one belongs to
            // index i in the other. Add throws if an entity turns up twice, which would mean it
            // was left behind in an archetype.
            for (var i = 0; i < archetype.Count; i++)
                found.Add(archetype.Entities[i], archetype.Span<T>()[i]);
        }

        Assert.Equal(expected.Count, found.Count);
        Assert.All(expected, pair => Assert.Equal(pair.Value, found[pair.Key]));
        // Reads the same values a second way, by entity, to check the lookup as well as the stored
        // rows.
        Assert.All(expected, pair => Assert.Equal(pair.Value, _world.Get<T>(pair.Key)));
    }

    private static List<Entity> List(Query query)
    {
        var entities = new List<Entity>();
        foreach (var entity in query.InOrder()) entities.Add(entity);
        return entities;
    }
}
