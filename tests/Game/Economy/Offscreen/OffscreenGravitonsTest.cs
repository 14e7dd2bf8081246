using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class OffscreenGravitonsTest : IDisposable
{
    private readonly ShownInterface _interface = new();
    private GravitonData _graviton = null!;

    public OffscreenGravitonsTest() => Game.Tick();

    private PlayedGame Game => _interface.Game;

    public void Dispose() => _interface.Dispose();

    [Theory]
    [InlineData(2, 2, true, 0)]
    [InlineData(0, 3, true, 20)]
    [InlineData(0, 0, false, 20)] // The cycle has ended before the player is back in the world.
    public void A_graviton_gathers_by_itself_when_the_player_is_too_far_to_see_it(int tilesX, int tilesY, bool isInWorld, int gathered)
    {
        Game.Get<ECSManagerSystem>().IsWorldReady = isInWorld;
        Build(HotSpotFieldTypeEnum.Gravity);
        _graviton.StorageCapacity = 200;
        Game.Fire(new ChangeTileSignal { TilePosition = _graviton.TilePosition + new Vector2Int(tilesX, tilesY) });
        EndCycle();
        Assert.Equal(gathered, _graviton.CountStored());
    }

    [Fact]
    public void Particles_that_do_not_fit_into_a_graviton_stay_in_its_field()
    {
        var field = Build(HotSpotFieldTypeEnum.Gravity);
        _graviton.ResourcesInStorage[Quark] = 24;
        field.ParticlesRemainToCollect = 3;
        GoAway();
        EndCycle();
        Assert.Equal((30, 17), (_graviton.CountStored(), field.ParticlesRemainToCollect));
        EndCycle();
        Assert.Equal(field.ParticlesCapacity, field.ParticlesRemainToCollect);
    }

    [Fact]
    public void Products_that_do_not_fit_into_a_graviton_stay_in_its_gluon_field()
    {
        var field = Build(HotSpotFieldTypeEnum.Magnetic);
        var gluons = Game.Get<GenericFieldsManager>().GetMagneticFieldDataByGUID(field.OwnerUID)!;
        gluons.StorageCount = gluons.FullStorages = 2;
        _graviton.ResourcesInStorage[Nucleon] = 13;
        (field.FieldState, field.ParticlesRemainToCollect) = (HotSpotFieldStateEnum.CollectProducts, 5);
        GoAway();
        EndCycle(); // Takes a whole load: the last five, and ten of the next production.
        Assert.Equal((28, 1, field.ParticlesCapacity - 10), (_graviton.CountStored(), gluons.FullStorages, field.ParticlesRemainToCollect));
        EndCycle();
        Assert.Equal((30, 1, field.ParticlesCapacity - 12), (_graviton.CountStored(), gluons.FullStorages, field.ParticlesRemainToCollect));
        Assert.Equal(0, _graviton.MissingFromCycle);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_gluon_field_without_supplies_gives_only_the_products_that_lie_there(int stock)
    {
        var field = Build(HotSpotFieldTypeEnum.Magnetic);
        _graviton.StorageCapacity = 1000;
        Game.Get<GenericFieldsManager>().GetMagneticFieldDataByGUID(field.OwnerUID)!.StorageCount = stock;
        (field.FieldState, field.ParticlesRemainToCollect) = (HotSpotFieldStateEnum.CollectProducts, field.ParticlesCapacity);
        GoAway();
        for (var i = 0; i < 3; i++) EndCycle();
        Assert.Equal((field.ParticlesCapacity, HotSpotFieldStateEnum.DeliveryResources), (_graviton.CountStored(), field.FieldState));
    }

    [Fact]
    public void A_graviton_waits_until_its_gluon_field_has_given_a_whole_load()
    {
        Game.Get<ECSManagerSystem>().IsWorldReady = true;
        var field = Build(HotSpotFieldTypeEnum.Magnetic);
        GoAway();
        Produce(5);
        EndCycle();
        Produce(3);
        Game.Play(3);
        Assert.Equal((8, 7), (_graviton.CountStored(), _graviton.MissingFromCycle));

        Produce(field.ParticlesCapacity);
        Game.Play(3);
        Assert.Equal((field.ParticlesCapacity, 0), (_graviton.CountStored(), _graviton.MissingFromCycle));

        void Produce(int count) => (field.FieldState, field.ParticlesRemainToCollect) = (HotSpotFieldStateEnum.CollectProducts, count);
    }

    [Fact]
    public void The_rest_from_a_gravity_field_waits_until_the_player_is_back()
    {
        Game.Get<ECSManagerSystem>().IsWorldReady = true;
        Build(HotSpotFieldTypeEnum.Gravity);
        Game.Fire(new ChangeTileSignal { TilePosition = _graviton.TilePosition });
        Game.Get<GravitonManager>().NoteMissing(_graviton, 10);
        Game.Play(1);
        GoAway();
        Game.Play(3);
        Assert.Equal((0, 10), (_graviton.CountStored(), _graviton.MissingFromCycle));
    }

    [Fact]
    public void A_full_graviton_does_not_feed_its_gluon_field()
    {
        var field = Build(HotSpotFieldTypeEnum.Magnetic);
        _graviton.ResourcesInStorage[Nucleon] = 30;
        GoAway();
        EndCycle();
        Assert.Equal(HotSpotFieldStateEnum.DeliveryResources, field.FieldState);
    }

    private HotSpotData Build(HotSpotFieldTypeEnum type)
    {
        var field = Game.FindField(type);
        Game.PutGraviton(field);
        _graviton = Game.Get<GravitonManager>().GetGravitonDataByParentGUID(field.OwnerUID)!;
        _graviton.StorageCapacity = 30;
        return field;
    }

    private void GoAway() => Game.Fire(new ChangeTileSignal { TilePosition = _graviton.TilePosition + new Vector2Int(9, 0) });

    private void EndCycle() => Game.Fire(new SpeedUpTimeSignal { Guid = _graviton.UID, Id = CompletedActionTypeEnum.GravitonOffscreenUpdate });
}
