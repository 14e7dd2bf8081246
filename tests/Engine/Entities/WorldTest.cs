/*
 * Covers reading and looping over the world's components: singletons, queries and direct requests,
 * including those that fail. A plain loop over a query locks the world against destruction until
 * it ends, while a loop in order tolerates it. Several tests first scatter entities over
 * archetypes by giving some an extra component, because a query has to join these again.
 */
namespace Corvamere.Engine.Tests;

public sealed class WorldTest
{
    private readonly record struct Age(int Days);

    private readonly World _world = new();

    [Fact]
    public void A_singleton_may_be_absent()
    {
        Assert.False(_world.Singleton<Age>().Exists);
        Assert.Contains(nameof(Age), Assert.Throws<InvalidOperationException>(() => _world.Singleton<Age>().Value).Message);

        var entity = _world.Create(new Age(1));
        // Assigning to Value writes into the component of the entity that has it.
        _world.Singleton<Age>().Value = new Age(2);

        Assert.Equal(new Age(2), _world.Get<Age>(entity));
        Assert.Equal(entity, _world.Singleton<Age>().Entity);
    }

    [Fact]
    public void The_first_entity_of_a_query_is_the_oldest()
    {
        var ages = Enumerable.Range(0, 5).Select(day => _world.Create(new Age(day))).ToArray();
        _world.Destroy(ages[0]);
        _world.Create(new Age(5));
        // Moves the entity to another archetype, behind a younger one in storage; age has to
        // decide, not place. The singleton picks the same entity, hence 1 day.
        _world.Add(ages[1], "moved");

        Assert.Equal(ages[1], _world.Query<Age>().First());
        Assert.Equal(1, _world.Singleton<Age>().Value.Days);
    }

    [Fact]
    public void Entities_cannot_be_destroyed_while_a_query_runs()
    {
        var entity = _world.Create(new Age(1));
        var query = _world.Query<Age>();
        Assert.Throws<InvalidOperationException>(() =>
        {
            foreach (var _ in query) _world.Destroy(entity);
        });

        // Commands may be noted during a loop, as the creation waits for a playback. That this
        // loop and the destruction after it work also shows that the loop broken off by the
        // exception has released the world.
        foreach (var _ in query) _world.Commands(PlaybackPoint.EndSimulation).Create();
        _world.Destroy(entity);

        Assert.True(query.IsEmpty);
    }

    [Fact]
    public void A_loop_over_one_component_changes_it_in_all_entities_and_frees_the_world_at_its_end()
    {
        var plain = _world.Create(new Age(1));
        _world.Destroy(_world.Create(new Age(2), 0.5f)); // Leaves an empty archetype between the others.
        var named = _world.Create(new Age(3), "named");
        // The loop variable is a reference into storage, so assigning to it changes the entities:
        // 1 becomes 11 and 3 becomes 13.
        foreach (ref var age in _world.Query<Age>().Each<Age>()) age = new Age(age.Days + 10);
        Assert.Equal((new Age(11), new Age(13)), (_world.Get<Age>(plain), _world.Get<Age>(named)));

        // Would throw if the loop had not released the world.
        _world.Destroy(plain);
        Assert.Equal(1, _world.Query<Age>().Count);
    }

    [Fact]
    public void A_loop_in_order_skips_entities_that_were_destroyed_meanwhile()
    {
        var ages = Enumerable.Range(0, 4).Select(day => _world.Create(new Age(day))).ToArray();
        var met = new List<Entity>();
        // The entities to visit are fixed at the start: the new ones made in each pass are not
        // met, or the loop would not end. The third is gone before its turn and is skipped.
        foreach (var entity in _world.Query<Age>().InOrder())
        {
            met.Add(entity);
            // Runs in each pass; destroying an entity that is already gone does nothing.
            _world.Destroy(ages[2]);
            _world.Create(new Age(9));
        }

        Assert.Equal([ages[0], ages[1], ages[3]], met);
    }

    [Fact]
    public void A_request_for_a_missing_component_names_it()
    {
        var entity = _world.Create("text");
        Assert.Contains(nameof(Age), Assert.Throws<InvalidOperationException>(() => _world.Get<Age>(entity)).Message);

        _world.Destroy(entity);
        // A destroyed entity gets another message than a missing component, and TryGet answers
        // false where Get throws.
        Assert.Contains("gone", Assert.Throws<InvalidOperationException>(() => _world.Get<string>(entity)).Message);
        Assert.False(_world.TryGet<string>(entity, out _));
    }
}
