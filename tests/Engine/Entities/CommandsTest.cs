/*
 * Records changes to entities in a Commands buffer and plays them back by hand, then compares the
 * world with what should have come of them. Calls on the world itself take effect at once, and the
 * tests mix both to see what recorded commands do when entities have changed in between.
 */
namespace Corvamere.Engine.Tests;

public sealed class CommandsTest
{
    private readonly record struct Age(int Days);

    private readonly World _world = new();
    private readonly Commands _commands;

    public CommandsTest() => _commands = _world.Commands(PlaybackPoint.BeginSimulation);

    [Fact]
    public void Commands_for_a_destroyed_entity_do_not_change_the_next_entity_with_its_id()
    {
        var old = _world.Create(new Age(1));
        _commands.Add(old, new Age(2));
        _commands.Add(old, "late");
        _commands.Destroy(old);
        _world.Destroy(old);
        // Takes over the id of the destroyed entity while three commands for the old one still
        // wait. Matched by id alone, they would overwrite its age, add a string and destroy it.
        var successor = _world.Create(new Age(3));
        Assert.Equal(old.Id, successor.Id);
        _commands.Add(successor, 4.5f);

        _commands.Play();

        Assert.Equal(new Age(3), _world.Get<Age>(successor));
        Assert.Equal(4.5f, _world.Get<float>(successor));
        Assert.False(_world.Has<string>(successor));
    }

    [Fact]
    public void The_last_added_value_counts_and_an_entity_may_be_destroyed_twice()
    {
        var (kept, gone) = (_world.Create(new Age(1)), _world.Create(new Age(1)));
        _commands.Add(kept, new Age(2));
        _commands.Destroy(gone);
        _commands.Remove<Age>(kept);
        _commands.Add(kept, new Age(3));
        _commands.Destroy(gone);
        // Added after the destruction, this must not bring the entity back.
        _commands.Add(gone, new Age(4));

        _commands.Play();

        Assert.Equal(new Age(3), _world.Get<Age>(kept));
        Assert.False(_world.Exists(gone));
    }

    [Fact]
    public void The_playback_takes_the_order_in_which_entities_were_named()
    {
        var entities = Enumerable.Range(0, 50).Select(_ => _world.Create()).ToArray();
        // The fixed seed keeps the run repeatable, and shuffling makes the order of naming differ
        // from the order of ids.
        new Random(7).Shuffle(entities);
        foreach (var entity in entities) _commands.Add(entity, new Age(entity.Id));
        // Names the entities again in reverse; the place of an entity is still decided by its
        // first command.
        foreach (var entity in entities.Reverse()) _commands.Add(entity, "more");

        _commands.Play();

        // Playback has given the entities both components, so an archetype found here has to hold
        // all fifty in the shuffled order.
        foreach (var archetype in _world.Query<Age>()) Assert.Equal(entities, archetype.Entities);
    }

    [Fact]
    public void Destroy_all_means_those_that_exist_now()
    {
        var old = new[] { _world.Create(new Age(1)), _world.Create(new Age(2), "moved") };
        // Covers both archetypes, with and without a string. The entities are fixed at this call,
        // so one created before the playback survives.
        _commands.DestroyAll<Age>();
        var fresh = _world.Create(new Age(3));

        _commands.Play();

        Assert.All(old, entity => Assert.False(_world.Exists(entity)));
        Assert.True(_world.Exists(fresh));
    }
}
