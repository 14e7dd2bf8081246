namespace Corvamere.Engine.Tests;

public sealed class EntityTemplateTest
{
    private readonly record struct Ring;

    private readonly World _world = new();
    private readonly EntityTemplate _planet = new EntityTemplate()
        .With(new Buffer<int> { 1, 2 })
        .WithPart(new EntityTemplate().With<Ring>(), new Transform(new Vector3(0, 0, 2), 0.5f))
        .WithPart(new EntityTemplate().With("moon").WithPart(new EntityTemplate().With("flag"), new Transform(Vector3.UnitX)), new Transform(Vector3.UnitZ));

    [Fact]
    public void Parts_lie_within_the_whole()
    {
        var turned = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2);
        var planet = _world.Spawn(_planet, new Transform(new Vector3(10, 0, 0), turned, 3));

        var ring = _world.Children(planet)[0];
        Assert.True(_world.Has<Ring>(ring));
        Assert.Equal(1.5f, _world.Get<Transform>(ring).Scale);
        Assert.True(Vector3.Distance(new Vector3(16, 0, 0), _world.Get<Transform>(ring).Position) < 1e-4f);
        var flag = _world.Children(_world.Children(planet)[1])[0];
        Assert.True(Vector3.Distance(new Vector3(13, 0, -3), _world.Get<Transform>(flag).Position) < 1e-4f);
    }

    [Fact]
    public void A_whole_goes_with_all_its_parts()
    {
        var planet = _world.Spawn(_planet, Transform.Identity);
        _world.Destroy(_world.Children(planet)[0]);
        Assert.Equal("moon", _world.Get<string>(_world.Children(planet)[0]));

        _world.Destroy(planet);

        Assert.Equal(0, _world.Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_destroyed_before_its_playback_leaves_no_parts_behind(bool atOnce)
    {
        var commands = _world.Commands(PlaybackPoint.EndSimulation);
        var planet = commands.Spawn(_planet, Transform.Identity);
        if (atOnce) _world.Destroy(planet);
        else commands.Destroy(planet);

        commands.Play();

        Assert.Equal(0, _world.Count);
    }

    [Fact]
    public void Those_of_one_template_share_no_lists()
    {
        var (first, second) = (_world.Spawn(_planet, Transform.Identity), _world.Spawn(_planet, Transform.Identity));
        _world.Get<Buffer<int>>(first).Add(3);

        Assert.Equal([1, 2], _world.Get<Buffer<int>>(second));
    }

    [Fact]
    public void A_child_may_change_its_parent()
    {
        var (first, second) = (_world.Create("first"), _world.Create("second"));
        var child = _world.Create(new Parent(first, Transform.Identity));
        _world.Add(child, new Parent(second, Transform.Identity));
        Assert.Equal(0, _world.Children(first).Length);

        _world.Destroy(first);
        Assert.True(_world.Exists(child));

        _world.Commands(PlaybackPoint.EndSimulation).Remove<Parent>(child);
        _world.Commands(PlaybackPoint.EndSimulation).Play();
        _world.Destroy(second);
        Assert.True(_world.Exists(child));
    }
}
