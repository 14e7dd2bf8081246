namespace Corvamere.Engine.Tests;

public sealed class ProximityGridTest
{
    private readonly World _world = new();
    private readonly GameTime _time = new();
    private readonly ProximityGrid _grid;

    public ProximityGridTest() => _grid = new ProximityGrid(_world, _time);

    [Theory]
    [InlineData(0)]
    [InlineData(12)]
    [InlineData(90)]
    [InlineData(3000)]
    [InlineData(float.PositiveInfinity)]
    public void The_grid_finds_the_same_entities_as_a_plain_search(float radius)
    {
        var random = new Random(3);
        var circles = new List<(Entity Entity, Vector3 Place, float Reach, uint Category)>();
        for (var i = 0; i < 3000; i++)
        {
            var place = new Vector3(random.NextSingle() * 1500 - 750, random.NextSingle(), random.NextSingle() * 1500 - 750);
            var reach = i % 100 == 0 ? 300 : random.NextSingle() * 9;
            var category = 1u << random.Next(3);
            circles.Add((_world.Create(new Transform(place), new ProximityCircle(reach, category)), place, reach, category));
        }

        foreach (var point in new[] { Vector3.Zero, new Vector3(-700, 0, 333), new Vector3(1100, 0, -15.9f) })
        {
            var expected = circles.Where(circle => (circle.Category & 5) != 0 && OnGround(circle.Place, point) < radius + circle.Reach)
                .Select(circle => circle.Entity);
            var found = new List<Entity>();
            foreach (var entity in _grid.Near(point, radius, 5)) found.Add(entity);
            Assert.Equal(expected.OrderBy(entity => entity.Id), found.OrderBy(entity => entity.Id));
        }
    }

    [Fact]
    public void Sees_the_world_of_this_tick_without_removed_entities()
    {
        var (first, second) = (Ball(0), Ball(1));
        Assert.Equal(2, CountNear(Vector3.Zero));

        _world.Destroy(second);
        Assert.Equal(1, CountNear(Vector3.Zero));

        _world.Get<Transform>(first).Position.X = 100;
        _time.Advance();
        Assert.Equal(0, CountNear(Vector3.Zero));
    }

    private static float OnGround(Vector3 a, Vector3 b) => Vector2.Distance(new Vector2(a.X, a.Z), new Vector2(b.X, b.Z));

    private Entity Ball(float x) => _world.Create(new Transform(new Vector3(x, 0, 0)), new ProximityCircle(1, 1));

    private int CountNear(Vector3 point)
    {
        var count = 0;
        foreach (var _ in _grid.Near(point, 1, 1)) count++;
        return count;
    }
}
