/*
 * Checks in an open world that tiles are reused when the player moves on, and that entities
 * disappear together with their tile or layer. MoveTo and Show change the place and the layer, and
 * the tests then compare tiles or look entities up in the World.
 */
namespace Quenvell.Tests;

public sealed class LayerTest : IDisposable
{
    private readonly PlayedGame _game = new();

    public LayerTest() => _game.OpenWorld();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_next_tile_changes_five_tiles_and_keeps_twenty()
    {
        _game.Show(LayerTypeEnum.QGP);
        var tiles = _game.Get<TilesComponentData>();
        // Copied, because the list itself changes with the move.
        var before = tiles.Tiles.ToArray();
        Assert.Equal(25, before.Length);
        Assert.All(before, tile => Assert.True(tile.IsSpawned));

        _game.MoveTo(new Vector2Int(0, -1));

        // Of five by five tiles, one row of five is replaced and the other four rows stay.
        Assert.Equal((25, 20), (tiles.Tiles.Count, tiles.Tiles.Intersect(before).Count()));
    }

    [Fact]
    public void What_belongs_to_a_tile_or_a_layer_goes_with_it()
    {
        _game.Show(LayerTypeEnum.QGP);
        var world = _game.Get<World>();
        var near = world.Create(new TileOwnerComponentData { TilePosition = new Vector2Int(0, 0) }, new LayerCleanupComponentData());
        var far = world.Create(new TileOwnerComponentData { TilePosition = new Vector2Int(-3, 0) }, new LayerCleanupComponentData());

        _game.MoveTo(new Vector2Int(0, -1));
        // Around (0, -1), the tiles reach from -2 to 2 in X, so the one at -3 is outside.
        Assert.Equal((true, false), (world.Exists(near), world.Exists(far)));

        _game.Show(LayerTypeEnum.Atom);
        Assert.False(world.Exists(near));
        Assert.Equal(LayerTypeEnum.Atom, _game.Get<RecordsComponentData>().CurrentLayerType);
    }
}
