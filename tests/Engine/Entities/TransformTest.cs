/*
 * Checks the previous and current position kept for an entity, between which it is drawn. A tick
 * carries the current value over to the previous one, whereas Jump sets both at once.
 */
namespace Corvamere.Engine.Tests;

public sealed class TransformTest : IDisposable
{
    private readonly TestApplication _application = new([]);
    private readonly World _world;
    private readonly Entity _ship;

    public TransformTest()
    {
        _world = _application.Game.Get<World>();
        _ship = _world.Spawn(new EntityTemplate(), new Transform(Vector3.Zero, 2));
    }

    private (float Before, float Now) X => (_world.Get<PreviousTransform>(_ship).Value.Position.X, _world.Get<Transform>(_ship).Position.X);

    public void Dispose() => _application.Dispose();

    [Fact]
    public void A_moving_entity_is_drawn_between_its_last_two_positions()
    {
        _application.Play();
        // Get gives a reference, so this changes the stored component; the previous position stays
        // 0 until the next tick.
        _world.Get<Transform>(_ship).Position.X = 3;
        Assert.Equal((0, 3), X);

        _application.Play();
        Assert.Equal((3, 3), X);
    }

    [Fact]
    public void A_new_or_jumping_entity_is_drawn_only_at_its_new_position()
    {
        // Moved before its first tick, the entity must not appear to slide from 0 to 3.
        _world.Get<Transform>(_ship).Position.X = 3;
        _application.Play();
        Assert.Equal((3, 3), X);

        _world.Jump(_ship, new Transform(new Vector3(9, 0, 0)));
        Assert.Equal((9, 9), X);
    }
}
