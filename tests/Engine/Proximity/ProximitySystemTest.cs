namespace Corvamere.Engine.Tests;

public sealed class ProximitySystemTest
{
    private const uint Stars = 4, Particles = 2;

    private readonly World _world = new();
    private readonly ProximitySystem _proximity;
    private readonly Entity _player;

    public ProximitySystemTest()
    {
        _proximity = new ProximitySystem(_world);
        _player = _world.Create(Transform.Identity, new ProximitySensor(Stars), new ProximityCircle(1, Stars));
    }

    [Fact]
    public void A_sensor_enters_a_circle_once_and_leaves_it_once()
    {
        var star = Star(5);
        Assert.Empty(MoveTo(0));
        Assert.Equal([new ProximityChange(_player, star, true)], MoveTo(3));
        Assert.Empty(MoveTo(6));
        Assert.Equal([new ProximityChange(_player, star, false)], MoveTo(8));
    }

    [Fact]
    public void A_sensor_ignores_heights_and_circles_of_other_categories()
    {
        _world.Create(Transform.Identity, new ProximityCircle(2, Particles));
        var star = _world.Create(new Transform(new Vector3(0, 50, 0)), new ProximityCircle(2, Stars));

        Assert.Equal([new ProximityChange(_player, star, true)], MoveTo(0));
    }

    [Theory]
    [InlineData("destroyed")]
    [InlineData("without a circle")]
    public void A_circle_that_vanishes_is_left_before_a_new_one_is_entered(string how)
    {
        var old = Star(0);
        MoveTo(0);
        if (how == "destroyed") _world.Destroy(old);
        if (how == "without a circle") _world.Remove<ProximityCircle>(old);
        var fresh = Star(0);

        Assert.Equal([new ProximityChange(_player, old, false), new ProximityChange(_player, fresh, true)], MoveTo(0));
    }

    [Fact]
    public void A_sensor_that_vanishes_leaves_all_circles()
    {
        var star = Star(0);
        MoveTo(0);
        _world.Destroy(_player);
        _proximity.Update();

        Assert.Equal([new ProximityChange(_player, star, false)], _proximity.Changes);
    }

    private Entity Star(float x) => _world.Create(new Transform(new Vector3(x, 0, 0), 2), new ProximityCircle(1, Stars));

    private ProximityChange[] MoveTo(float x)
    {
        _world.Get<Transform>(_player).Position.X = x;
        _proximity.Update();
        return [.. _proximity.Changes];
    }
}
