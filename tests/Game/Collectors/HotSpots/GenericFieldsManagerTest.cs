/*
 * Checks how hot spots are generated for tiles, kept, forgotten and generated again. The tests
 * compare fields by identity, or by type and position, before and after a restart or a change of
 * layer. Others look at the numbers of new fields, the regular test map and the limits of the
 * playable area. Calls that generate fields are mostly wrapped so that they run inside the game.
 */
namespace Quenvell.Tests;

public sealed class GenericFieldsManagerTest
{
    [Fact]
    public void A_tile_keeps_its_hot_spots_also_after_a_new_start()
    {
        using var game = new PlayedGame();
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        // Tiles are filled while the game plays. Taking the names earlier would give an incomplete
        // list to compare with after the restart.
        game.PlayUntil(() => Fields().GetHotSpotDictionaryByLayerType(LayerTypeEnum.Atom)!.Count == 81);
        var before = Names();
        Assert.InRange(before.Length, 80, 200);
        Assert.Equal(before, Names());

        game.Restart();
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        game.Play(5);
        Assert.Equal(before, Names());
        // A tile without hot spots yields an empty collection, not null.
        Assert.Empty(Fields().GetHotSpotsOnTilePosition(default, LayerTypeEnum.Space));

        // Asked for again at each call, so that after the restart the names come from the new
        // game's manager.
        GenericFieldsManager Fields() => game.Get<GenericFieldsManager>();

        string[] Names() => [.. Fields().GetHotSpotDataArray().Select(known => $"{known.Layer} {known.HotSpot.OwnerUID}").Order()];
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Far_fields_without_anything_of_the_player_are_generated_again_the_same(bool isRestarted)
    {
        const int far = 30;
        using var game = new PlayedGame();
        game.OpenWorld();
        var before = Generate();
        Assert.InRange(before.Length, 30, 100);
        // Three fields on three different tiles, so that each trace of the player below has to
        // save its own tile.
        HotSpotData[] used = [.. before.DistinctBy(static spot => spot.TilePosition).Take(3)];
        used[0].SpawnAmountLevel = 1;
        used[1].IsTachyonSpawned = true;
        // Halved for all the fields: collected particles alone are no reason to keep a tile.
        foreach (var spot in before) spot.ParticlesRemainToCollect /= 2;
        game.PutGraviton(used[2]);

        if (isRestarted)
        {
            game.Restart();
            game.OpenWorld();
        }
        else
        {
            // Without a restart, the signal for another layer is what makes the running game drop
            // the unused tiles.
            game.Fire(GameECSViewSignal.For(LayerTypeEnum.Atom));
        }

        // Tiles near the start have an X below 30 and are left out.
        var kept = game.Get<GenericFieldsManager>().GetHotSpots(LayerTypeEnum.QGP).Where(static spot => spot.TilePosition.X >= far).ToArray();
        Assert.Equal(used.Select(static spot => spot.TilePosition), kept.Select(static spot => spot.TilePosition).Distinct());
        // xUnit takes the larger set first: the used fields must be among the kept ones. Other
        // fields on the same tiles may be kept too.
        Assert.Subset(kept.Select(static spot => spot.OwnerUID).ToHashSet(), used.Select(static spot => spot.OwnerUID).ToHashSet());
        // Type and position have to match, while UIDs and particle counts are not compared.
        Assert.Equal(before.Select(Look), Generate().Select(Look));

        HotSpotData[] Generate()
        {
            HotSpotData[] found = [];
            // A square of 7 by 7 tiles from (30, 0) to (36, 6). Number 10, for example, is (30 +
            // 1, 3).
            var tiles = Enumerable.Range(0, 49).Select(static tile => new Vector2Int(far + tile / 7, tile % 7));
            game.Do(() => found = [.. tiles.SelectMany(tile => game.Get<GenericFieldsManager>().GetHotSpotsOnTilePosition(tile, LayerTypeEnum.QGP))]);
            return found;
        }

        static string Look(HotSpotData spot) => $"{spot.FieldType} at {spot.WorldPosition}";
    }

    [Fact]
    public void The_test_map_has_a_field_in_the_middle_of_each_tile()
    {
        using var game = new PlayedGame();
        var heat = game.Get<HeatMapManager>();
        var width = game.Get<TilesSettings>().GridWidth;
        heat.IsTestMap = true;
        for (var tile = 21; tile < 41; tile++)
        {
            var spot = Assert.Single(heat.GetHotSpotsOnTile(new Vector2Int(tile, -4), LayerTypeEnum.QGP));
            // The middle of a tile is half a width from its corner: tile (21, -4) has its field at
            // (21.5, -3.5) times the width.
            Assert.Equal(new Vector2(tile + 0.5f, -3.5f) * width, spot.WorldPosition);
            Assert.InRange(spot.Radius, 4, 10);
            // On the test map the radius decides the type: above 7.5 the field is magnetic,
            // otherwise it is a gravity field.
            Assert.Equal(spot.Radius > 7.5f, spot.FieldType == HotSpotFieldTypeEnum.Magnetic);
        }
    }

    [Fact]
    public void A_new_field_is_full_or_waits_to_be_fed()
    {
        using var game = new PlayedGame();
        game.OpenWorld();
        var fields = game.Get<GenericFieldsManager>();
        var hotSpots = new List<HotSpotData>();
        game.Do(() => hotSpots = fields.GetHotSpotWithNeighbours(default, LayerTypeEnum.QGP));

        Assert.Equal([HotSpotFieldTypeEnum.Gravity, HotSpotFieldTypeEnum.Magnetic], hotSpots.Select(spot => spot.FieldType).Distinct().Order());
        Assert.All(hotSpots, spot =>
        {
            var isGravity = spot.FieldType == HotSpotFieldTypeEnum.Gravity;
            Assert.Equal(isGravity ? MathUtils.GetParticlesAmountBasedOnRadius(spot.Radius) : 15, spot.ParticlesCapacity);
            // A gravity field starts full. A magnetic one has room for 15 but starts at 0 until it
            // is fed.
            Assert.Equal(isGravity ? spot.ParticlesCapacity : 0, spot.ParticlesRemainToCollect);
            var magnetic = fields.GetMagneticFieldDataByGUID(spot.OwnerUID);
            // For a gravity field both sides are null, which proves that it has no production
            // data.
            Assert.Equal(isGravity ? null : "15 in 60 s", magnetic is null ? null : $"{magnetic.ProductionAmount} in {magnetic.ProductionTime} s");
        });
    }

    [Fact]
    public void A_grown_area_shows_its_fields_before_the_player_flies_on()
    {
        using var world = new FieldsInWorld();
        world.Game.Play(10);
        var before = Count();
        world.Game.Do(() => world.Game.Get<PlayableAreaManager>().SetStructureLevel(1));
        world.Game.Play(5);
        // At least one field must have been added without any flight. The upper limit catches
        // fields that are shown several times.
        Assert.InRange(Count(), before + 1, before * 3);

        int Count() => world.World.Query<FieldComponentData>().Count;
    }

    /// <summary>The area reaches one tile farther to one side than to the other.</summary>
    [Theory]
    [InlineData(3, 0, true)]
    [InlineData(3, 1, false)]
    [InlineData(3, -2, true)]
    [InlineData(-3, 2, true)]
    [InlineData(-3, -3, true)]
    [InlineData(-4, -3, false)]
    [InlineData(0, 4, false)]
    [InlineData(0, -4, true)]
    public void Tiles_are_playable_as_far_as_the_area_reaches(int x, int y, bool isPlayable) =>
        Assert.Equal(isPlayable, HotSpotMagnitudeUtility.IsPlayable(new Vector2Int(x, y), 4));
}
