/*
 * Checks how particles come and go with the tiles around the player, how they move on the ground,
 * and that two games build equal worlds. OpenWorld in the constructor prepares the grid, and each
 * test then picks a layer with Show, which fills the tiles. TileOwnerComponentData links a
 * particle to its tile, and CountByTile sums these links up for comparison across a move.
 */
namespace Quenvell.Tests;

public sealed class ParticleFieldTest : IDisposable
{
    private readonly PlayedGame _game = new();
    private readonly World _world;
    private readonly Query _particles;

    public ParticleFieldTest()
    {
        _world = _game.Get<World>();
        // Particles of hot spots would disturb the counts by tile, so the query leaves them out.
        _particles = _world.Query<ParticleComponentData>().Without<HotSpotParticleComponentData>();
        _game.OpenWorld();
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void New_tiles_bring_their_particles_and_left_ones_take_them_along()
    {
        _game.Show(LayerTypeEnum.QGP);
        var perTile = CountByTile();
        Assert.Equal(25, perTile.Count);
        Assert.All(perTile.Values, count => Assert.InRange(count, 75, 100));

        _game.MoveTo(new Vector2Int(0, -1));

        var after = CountByTile();
        Assert.Equal(25, after.Count);
        // One step keeps 20 of 25 tiles, as in a square of 5 by 5 that loses one row and gains
        // another. The same count shows that a kept tile was neither emptied nor filled again.
        Assert.Equal(20, after.Count(tile => perTile.TryGetValue(tile.Key, out var count) && count == tile.Value));
        Assert.DoesNotContain(after.Keys, tile => tile.X == -3);

        _game.Show(LayerTypeEnum.Atom);
        foreach (var entity in _particles.InOrder()) Assert.Equal(ParticleTypeEnum.Electron, _world.Get<ParticleComponentData>(entity).ParticleType);
        Assert.DoesNotContain(_game.Log.Warnings, warning => warning.Contains("Particle"));
    }

    [Fact]
    public void Particles_start_on_their_tile_and_stay_on_the_ground_below_their_limit()
    {
        _game.Show(LayerTypeEnum.QGP);
        foreach (var entity in _particles.InOrder())
        {
            var place = _world.Get<Transform>(entity).Position;
            var tile = _world.Get<TileOwnerComponentData>(entity).TilePosition;
            // A tile is 70 wide and begins at its corner: x = 105 on tile 1 gives 1.5 - 1 = 0.5,
            // the middle. The margin of 0.01 allows for rounding.
            Assert.InRange(place.X / 70 - tile.X, -0.01f, 1.01f);
            Assert.InRange(place.Z / 70 - tile.Y, -0.01f, 1.01f);
            // Pushes each particle far beyond the limit, so that the check below fails if nothing
            // slows it down.
            _world.Get<Velocity>(entity).Linear += new Vector3(1000, 0, 0);
        }

        _game.Play(1);

        foreach (var entity in _particles.InOrder())
        {
            Assert.Equal(0, _world.Get<Transform>(entity).Position.Y, 0.001f);
            // The limit of 30 is for each axis, and a bounce can turn the velocity afterwards.
            Assert.InRange(_world.Get<Velocity>(entity).Linear.Length(), 0, 30 * MathF.Sqrt(2));
        }
    }

    [Fact]
    public void Every_new_game_meets_the_same_world()
    {
        using var other = new PlayedGame();
        other.OpenWorld();
        // Places are compared exactly and in the order of the query, so both games must also
        // create their particles in the same order.
        Assert.Equal(Places(_game), Places(other));

        static Vector3[] Places(PlayedGame game)
        {
            game.Show(LayerTypeEnum.QGP);
            game.MoveTo(new Vector2Int(0, -1));
            // Some time passes so that the movement has to repeat as well, not just the first
            // places.
            game.Play(0.5);
            var world = game.Get<World>();
            var places = new List<Vector3>();
            foreach (var particle in world.Query<ParticleComponentData>().InOrder()) places.Add(world.Get<Transform>(particle).Position);
            Assert.NotEmpty(places);
            return [.. places];
        }
    }

    private Dictionary<Vector2Int, int> CountByTile()
    {
        var counts = new Dictionary<Vector2Int, int>();
        foreach (var entity in _particles.InOrder())
        {
            var tile = _world.Get<TileOwnerComponentData>(entity).TilePosition;
            counts[tile] = counts.GetValueOrDefault(tile) + 1;
        }

        return counts;
    }
}
