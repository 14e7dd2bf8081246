namespace Corvamere.Engine.Tests;

public sealed class TransformTest : IDisposable
{
    private readonly TestApplication _application = new([]);
    private readonly World _world;
    private readonly Entity _ship, _flag;

    public TransformTest()
    {
        _world = _application.Game.Get<World>();
        _ship = _world.Spawn(new EntityTemplate().WithPart(new EntityTemplate(), new Transform(Vector3.UnitY, 0.5f)), new Transform(Vector3.Zero, 2));
        _flag = _world.Children(_ship)[0];
    }

    public void Dispose() => _application.Dispose();

    [Fact]
    public void Children_follow_and_both_are_drawn_on_their_way()
    {
        _application.Play();
        _world.Get<Transform>(_ship).Position.X = 3;
        Assert.Equal((0, 3), X(_ship));

        _world.Get<Parent>(_flag).Local.Position.X = 1;
        _application.Play();
        Assert.Equal((3, 3), X(_ship));
        Assert.Equal((0, 5), X(_flag));
    }

    [Fact]
    public void What_is_new_or_jumps_is_never_drawn_on_the_way()
    {
        _world.Get<Transform>(_ship).Position.X = 3;
        _application.Play();
        Assert.Equal((3, 3), X(_ship));

        _world.Jump(_ship, new Transform(new Vector3(9, 0, 0)));
        Assert.Equal((9, 9), X(_ship));
        Assert.Equal((9, 9), X(_flag));
    }

    private (float Before, float Now) X(Entity entity) =>
        (_world.Get<PreviousTransform>(entity).Value.Position.X, _world.Get<Transform>(entity).Position.X);
}
