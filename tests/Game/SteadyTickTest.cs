namespace Quenvell.Tests;

public sealed class SteadyTickTest
{
    [Fact]
    public void A_tick_and_its_picture_allocate_nothing_among_two_thousand_particles()
    {
        using var game = new PlayedGame();
        game.Get<TilesSettings>().TilesFromCenterOfTileArea = 3;
        game.Get<ParticlesSettings>().ParticleCount = 36;
        game.OpenGameScene();
        Assert.InRange(game.Get<World>().Query<ParticleComponentData>().Count, 1900, 2300);
        Assert.InRange(game.Get<World>().Query<FieldComponentData>().Count, 6, 60);
        game.Play(4); // By then, the hot spots of the area have been generated.

        Assert.Equal(0, Measure.Allocations(41, () => game.Tick()));
    }

    [Fact]
    public void A_tick_with_ten_gravitons_and_four_busy_strings_allocates_nothing()
    {
        using var game = new PlayedGame();
        game.Get<TilesSettings>().TilesFromCenterOfTileArea = 4;
        game.OpenGameScene();
        game.Play(4);
        var fields = game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).OrderBy(static field => field.WorldPosition.Length()).Take(10)
            .ToArray();
        foreach (var field in fields.Take(4)) game.Automate(field);
        foreach (var field in fields.Skip(4)) game.PutGraviton(field);
        foreach (var belt in game.Get<ConveyorBeltManager>().ConveyorBeltDataList)
        {
            game.Fire(new ConveyorBeltOperationSignal
            {
                ConveyorOwnerUID = belt.ParentUID,
                OperationType = ConveyorOperationTypeEnum.PushResources,
                OperationTimestamp = game.Host.Clock.GetUtcNow().UtcDateTime,
                Particles = [.. Enumerable.Repeat(ParticleTypeEnum.QuarkRed, 100)],
            });
        }

        game.Play(3); // By then, the first loads of the gravitons have left too.
        Assert.True(game.Get<World>().Query<GravitonParticleComponentData>().Count > 20);
        Assert.All(game.Get<ShownConveyorBelts>().All, static belt => Assert.True(belt.RiderCount >= 33));
        Assert.Equal(0, Measure.Allocations(41, () => game.Tick()));
    }

    [Fact]
    public void A_tick_in_space_allocates_nothing()
    {
        using var player = new PlayerAtRemnant();
        player.Game.Load(SceneTypeEnum.UI);
        player.Finish();
        player.Game.Play(4);
        Assert.Equal(0, Measure.Allocations(41, () => player.Game.Tick()));

        player.Game.Fire(new BackToGalaxyViewSignal());
        player.Game.Play(4);
        Assert.Equal(SpaceViewTypeEnum.GalaxySector, player.Game.Get<SpaceManager>().CurrentSpaceViewType);
        Assert.Equal(0, Measure.Allocations(41, () => player.Game.Tick()));
    }
}
