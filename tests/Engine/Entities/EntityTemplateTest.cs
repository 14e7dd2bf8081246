/*
 * Spawns entities from a template that holds a string and a number, directly in the world or
 * through commands, and checks what exists afterwards. The transform is given per spawn and joins
 * the template's components.
 */
namespace Corvamere.Engine.Tests;

public sealed class EntityTemplateTest
{
    private readonly World _world = new();
    private readonly EntityTemplate _planet = new EntityTemplate().With("planet").With(3);

    [Fact]
    public void An_entity_has_all_that_its_template_says_and_its_place()
    {
        var planet = _world.Spawn(_planet, new Transform(Vector3.UnitX));

        Assert.Equal(("planet", 3, Vector3.UnitX), (_world.Get<string>(planet), _world.Get<int>(planet), _world.Get<Transform>(planet).Position));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_entity_that_is_destroyed_before_the_playback_is_never_created(bool atOnce)
    {
        var commands = _world.Commands(PlaybackPoint.EndSimulation);
        // The entity can already be named here, though it waits for playback; destroying it by
        // either route has to cancel the spawn.
        var planet = commands.Spawn(_planet, Transform.Identity);
        if (atOnce) _world.Destroy(planet);
        else commands.Destroy(planet);

        commands.Play();

        Assert.Equal(0, _world.Count);
    }
}
