namespace Corvamere.Engine.Tests;

public sealed class PhysicsSystemTest
{
    private readonly World _world = new();
    private readonly PhysicsSystem _physics;

    public PhysicsSystemTest() => _physics = new PhysicsSystem(_world, new FixedStep(new GameTime()));

    [Fact]
    public void Bodies_that_collide_bounce_and_stay_in_the_plane()
    {
        var (left, right) = (Ball(-2, 3), Ball(2, -3, z: 0.3f));
        Step(60);

        Assert.True(VelocityOf(left).X < 0 && VelocityOf(right).X > 0);
        Assert.Equal(0, PlaceOf(left).Y);
        Assert.InRange(VelocityOf(left).Length(), 2.5f, 3.5f);
    }

    [Theory]
    [InlineData("destroyed")]
    [InlineData("without a body")]
    public void An_entity_without_a_body_stops_no_other(string how)
    {
        var (left, other) = (Ball(-2, 3), Ball(0, 0));
        Step(1);
        if (how == "destroyed") _world.Destroy(other);
        if (how == "without a body") _world.Remove<Body>(other);
        Step(60);

        Assert.Equal(1, PlaceOf(left).X, 0.1f);
    }

    [Fact]
    public void A_body_with_an_inverse_mass_of_0_never_moves()
    {
        var ball = Ball(-2, 3);
        var rock = _world.Create(Transform.Identity, new Velocity(), new Body(0.5f, InverseMass: 0));
        Step(60);

        Assert.True(VelocityOf(ball).X < -2);
        Assert.Equal(Vector3.Zero, PlaceOf(rock));
    }

    [Fact]
    public void Systems_may_move_push_and_turn_bodies()
    {
        var ball = Ball(0, 0);
        _world.Get<Transform>(ball).Position.X = 5;
        _world.Get<Velocity>(ball).Angular.X = 1;
        _world.Get<Velocity>(ball).Linear.X = 2;
        Step(60);

        Assert.Equal(7, PlaceOf(ball).X, 0.01f);
        Assert.Equal(1, 2 * MathF.Acos(_world.Get<Transform>(ball).Rotation.W), 0.01f);
    }

    [Fact]
    public void A_replaced_body_component_takes_effect_at_once()
    {
        var ball = Ball(0, 8);
        Step(1);
        _world.Get<Body>(ball) = new Body(0.5f, Damping: 0.5f);
        Step(60);

        Assert.Equal(8 * MathF.Exp(-0.5f), VelocityOf(ball).X, 0.1f);
    }

    private Entity Ball(float x, float speed, float z = 0) =>
        _world.Create(new Transform(new Vector3(x, 0, z)), new Velocity(new Vector3(speed, 0, 0)), new Body(0.5f));

    private void Step(int times)
    {
        for (var i = 0; i < times; i++) _physics.Update();
    }

    private Vector3 PlaceOf(Entity entity) => _world.Get<Transform>(entity).Position;

    private Vector3 VelocityOf(Entity entity) => _world.Get<Velocity>(entity).Linear;
}
