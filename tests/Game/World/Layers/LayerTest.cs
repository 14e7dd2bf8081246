/*
 * Tests how the tiles around the player are built and cleared when a layer is shown or the player
 * moves, and what depends on them: particles, owned entities, the camera's view and the space
 * layer. Show builds a layer, MoveTo changes the player's tile, and the results are read from
 * components or recorded signals. The constructor opens the world of the shared _game; tests that
 * need other bindings, another story state or the full game scene make their own game.
 */
namespace Quenvell.Tests;

public sealed class LayerTest : IDisposable
{
    private readonly PlayedGame _game = new();

    public LayerTest() => _game.OpenWorld();

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(1, 20)]
    [InlineData(5, 0)]
    [InlineData(0, 25)]
    public void Only_the_tiles_that_have_come_near_are_new(int column, int kept)
    {
        _game.Show(LayerTypeEnum.QGP);
        var tiles = _game.Get<TilesComponentData>();
        var before = tiles.Tiles.ToArray();
        Assert.Equal(25, before.Length);
        Assert.All(before, tile => Assert.True(tile.IsSpawned));

        _game.MoveTo(new Vector2Int(column, 0));

        // The tiles form a square of five by five around the player. One column further, four of
        // the five columns stay, which is 20 tiles; five columns further none stay, and without a
        // move all 25 do.
        Assert.Equal((25, kept), (tiles.Tiles.Count, tiles.Tiles.Intersect(before).Count()));
    }

    [Theory]
    [InlineData(LayerTypeEnum.QGP)]
    [InlineData(LayerTypeEnum.Atom)]
    public void The_world_keeps_up_with_a_pilot_who_crosses_a_tile_in_each_tick(LayerTypeEnum layer)
    {
        _game.Show(layer);
        for (var column = 1; column <= 30; column++)
        {
            _game.Fire(new ChangeTileSignal { TilePosition = new Vector2Int(column, 0) });
            // One tick is all the world gets before the next move, so work may pile up. The 30
            // ticks after the loop let it finish.
            _game.Tick();
        }

        _game.Tick(30);
        Assert.True(_game.Get<ECSManagerSystem>().IsIdle);
        // Columns 28 to 32 around the last position average 30; tiles left over from the way would
        // pull the value down.
        Assert.Equal(30, _game.Get<TilesComponentData>().Tiles.Average(static tile => tile.TilePosition.X));
    }

    [Fact]
    public void A_feature_is_asked_once_for_each_layer_and_each_move()
    {
        using var game = new PlayedGame(new TestBindings(static bind => bind.Single<AskedFeature>()));
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        game.MoveTo(new Vector2Int(1, 0));
        // Showing the layer asks for a whole build, hence false; the move asks for tiles only,
        // hence true.
        Assert.Equal([false, true], game.Get<AskedFeature>().Asked);
    }

    [Fact]
    public void Entities_of_a_tile_or_layer_are_removed_with_it()
    {
        _game.Show(LayerTypeEnum.QGP);
        var world = _game.Get<World>();
        var near = world.Create(new TileOwnerComponentData { TilePosition = new Vector2Int(0, 0) }, new LayerCleanupComponentData());
        // Column -2 is the outermost one around tile 0. After the move to column 1 the tiles reach
        // from -1 to 3, so this entity goes and the near one stays.
        var far = world.Create(new TileOwnerComponentData { TilePosition = new Vector2Int(-2, 0) }, new LayerCleanupComponentData());

        _game.MoveTo(new Vector2Int(1, 0));
        Assert.Equal((true, false), (world.Exists(near), world.Exists(far)));

        _game.Show(LayerTypeEnum.Atom);
        Assert.False(world.Exists(near));
        Assert.Equal(LayerTypeEnum.Atom, _game.Get<RecordsComponentData>().CurrentLayerType);
    }

    [Fact]
    public void The_tiles_stay_empty_until_the_player_has_learned_to_fly()
    {
        using var game = new PlayedGame(BegunStory.Nothing);
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        var particles = game.Get<World>().Query<ParticleComponentData>();
        Assert.Equal((25, 0), (game.Get<TilesComponentData>().Tiles.Count, particles.Count));

        game.Do(() => game.Get<TutorialManager>().AddElementToSave(new TutorialData { TutorialType = TutorialTypeEnum.WelcomeTutorial }));
        // A move by one row keeps 20 of the 25 positions. The tiles there were left empty before
        // the lesson was learned, so they must be filled now along with the new row.
        game.MoveTo(new Vector2Int(0, -1));

        Assert.All(game.Get<TilesComponentData>().Tiles, tile => Assert.True(tile.IsSpawned));
        Assert.False(particles.IsEmpty);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_pause_the_plasma_is_as_full_as_after_a_start_once_no_lesson_runs(bool hasLesson)
    {
        using var game = new PlayedGame();
        game.OpenGameScene();
        game.Play(3);
        var (world, free) = (game.Get<World>(), game.Get<World>().Query<ParticleComponentData>());
        // The count after a normal start is the measure for the refilled plasma, with a tenth of
        // tolerance either way.
        var full = free.Count;
        game.Do(() =>
        {
            // Empties the world, so that the particles counted later must have been created after
            // the pause.
            foreach (var particle in free.InOrder()) world.Destroy(particle);
        });
        game.Do(() => game.Get<TutorialManager>().IsTutorialStarted = hasLesson);
        game.Minimise(TimeSpan.FromMinutes(30));
        game.Play(3);
        // A running lesson holds the refilling back. When the flag is cleared below, the plasma
        // must fill up without another pause.
        if (hasLesson) Assert.Equal(0, free.Count);
        game.Do(() => game.Get<TutorialManager>().IsTutorialStarted = false);
        game.Play(3);
        Assert.InRange(free.Count, full * 0.9, full * 1.1);
    }

    [Fact]
    public void The_size_of_a_tile_is_known_before_the_first_layer_is_built()
    {
        using var game = new PlayedGame();
        var areas = game.Listen<ModifyPlayableAreaSignal>();
        game.OpenGameScene();

        Assert.Equal(280, areas[^1].CameraRestrictionMaxDistance);
        Assert.All(game.Get<TilesComponentData>().Tiles, tile => Assert.Equal(70, tile.WidthBoundaries.Y - tile.WidthBoundaries.X));
    }

    [Fact]
    public void The_ground_is_filled_as_far_as_the_player_sees_from_anywhere_on_their_first_tile()
    {
        using var game = new PlayedGame();
        game.OpenGameScene();
        // Tiles are 70 wide, so 69 is close to the far edge of the first tile in both directions,
        // where the view reaches furthest beyond it.
        game.Do(() => game.Get<CameraModel>().InvokeSetCameraPosition(new Vector3(69, 0, 69), 0.5f));
        game.Play(1);

        // This is the point where the view's ray through the screen origin meets the ground. It
        // must not lie beyond the far edge of the last tile.
        var corner = game.Host.Stage.Main!.View.Ray(default).AtHeight(0)!.Value;
        Assert.InRange(corner.Z, 0, game.Get<TilesComponentData>().Tiles.Max(tile => tile.HeightBoundaries.Y));
    }

    [Fact]
    public void Every_tile_that_the_view_flies_over_is_told_once()
    {
        using var game = new PlayedGame();
        game.OpenGameScene();
        var (tiles, moves) = (game.Listen<ChangeTileSignal>(), game.Listen<JoystickMoveSignal>());
        game.Do(() => game.Get<CameraModel>().InvokeSetCameraPosition(new Vector3(160, 0, -60), 1));
        game.Play(2);

        // With tiles of 70, x = 160 lies in column 2 and z = -60 in row -1. The flight reports
        // each tile on the way once, although the camera's movement sends more than 30 signals.
        Assert.Equal([new(0, -1), new(1, -1), new(2, -1)], tiles.Select(change => change.TilePosition));
        Assert.True(moves.Count > 30);
    }

    [Fact]
    public void The_space_layer_has_no_tiles_and_is_built_by_its_views()
    {
        var views = _game.Listen<SpaceSignal>();
        _game.Show(LayerTypeEnum.Space);
        _game.MoveTo(new Vector2Int(3, 4));

        // The view is checked after the move to (3, 4), so a single signal that still names tile
        // (0, 0) shows that moving did not build the view again.
        Assert.Equal(("GalaxySector0", new Vector2Int(0, 0)), (Assert.Single(views).GUID, views[0].TilePosition));
        Assert.Empty(_game.Get<TilesComponentData>().Tiles);

        _game.Fire(new SpaceSignal { SpaceViewToShow = SpaceViewTypeEnum.SolarSystem, GUID = "sun", SetupViewImmediately = true });
        _game.MoveTo(new Vector2Int(5, 6));
        // Index 12 is the middle of 25 tiles, the player's own. In the solar system view it must
        // follow the move.
        Assert.Equal(new Vector2Int(5, 6), _game.Get<LayerComponentData>().Tiles[12]);
    }

    private sealed class AskedFeature : ILayerSteps
    {
        public List<bool> Asked { get; } = [];

        public IEnumerable<LayerStep> StepsFor(LayerBuild build)
        {
            // Recorded in a plain method that returns a list; in an iterator with yield this line
            // would wait until someone enumerates the steps.
            Asked.Add(build.OnlyTiles);
            return [];
        }
    }
}
