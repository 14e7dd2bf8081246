using static Quenvell.Game.HotSpotFieldTypeEnum;
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class GravitonTest : IDisposable
{
    private static readonly Vector3 Place = BuiltGravitons.Place;

    private readonly BuiltGravitons _built = new();

    public void Dispose() => _built.Dispose();

    [Fact]
    public void Particles_swing_into_a_ring_are_swallowed_on_the_beat_and_handed_over_in_tens()
    {
        var graviton = _built.Build(Place);
        _built.Put(Place + new Vector3(12, 0, 0), 15);
        _built.Game.Play(4);
        Assert.Equal(15, _built.Held);
        Assert.All(Distances(), distance => Assert.InRange(distance, 8, 13));

        _built.LetSwallow(graviton);
        Assert.Equal((0, 15), (_built.Held, graviton.ResourcesInStorage[Quark]));

        var batches = _built.Game.Listen<PlayerStorageCollectSignal>();
        _built.Flight.FlyTo(Place);
        _built.Game.Play(1);
        Assert.Equal([10, 5], batches.Select(static batch => batch.Resources[Quark]));
        Assert.Equal(0, graviton.CountStored());
    }

    [Fact]
    public void The_storage_of_a_graviton_is_sent_home_as_soon_as_it_gets_a_string()
    {
        _built.Build(Place).ResourcesInStorage[Quark] = 10;
        var loads = _built.Game.Listen<ConveyorBeltOperationSignal>();
        _built.BuildString();
        _built.Game.Play(3);
        Assert.Equal(10, Assert.Single(loads).Particles.Length);
    }

    [Fact]
    public void A_graviton_catches_no_more_than_its_storage_can_take()
    {
        var graviton = _built.Build(Place);
        graviton.StorageCapacity = 8;
        graviton.ResourcesInStorage[Quark] = 5;
        _built.Put(Place, 10);
        _built.Game.Play(0.5);
        Assert.Equal(3, _built.Held);

        _built.LetSwallow(graviton);
        _built.Game.Play(2);
        Assert.Equal((0, 8), (_built.Held, graviton.CountStored()));
    }

    [Fact]
    public void A_graviton_that_came_too_early_takes_the_next_particles_even_after_a_restart()
    {
        using var fields = new FieldsInWorld();
        var field = fields.Field(Gravity);
        var (uid, capacity) = (field.OwnerUID, field.ParticlesCapacity);
        fields.Game.PutGraviton(field);
        (Graviton().CurrentStorageCapacityLevel, Graviton().StorageCapacity) = (7, 240);
        fields.Game.Play(5);
        Beat();
        Beat();
        Assert.Equal(capacity, Graviton().CountStored());

        fields.Restart();
        fields.LetPass(field.RespawnTime);
        fields.Game.Play(5);
        Assert.Equal(2 * capacity, Graviton().CountStored());

        GravitonData Graviton() => fields.Game.Get<GravitonManager>().GetGravitonDataByParentGUID(uid)!;

        void Beat()
        {
            fields.Game.Fire(new SpeedUpTimeSignal { Guid = Graviton().UID, Id = CompletedActionTypeEnum.GravitonCollect });
            fields.Game.Play(0.2);
        }
    }

    [Fact]
    public void A_late_beat_at_the_end_of_the_next_cycle_does_not_cost_a_load()
    {
        using var fields = new FieldsInWorld();
        var field = fields.Field(Gravity);
        fields.Game.PutGraviton(field);
        var gravitons = fields.Game.Get<GravitonManager>();
        var graviton = gravitons.GetGravitonDataByParentGUID(field.OwnerUID)!;
        graviton.StorageCapacity = 240;
        fields.Game.Play(5);
        fields.Game.Do(() =>
        {
            gravitons.NoteMissing(graviton, field.ParticlesCapacity);
            gravitons.Beat(graviton, isLate: true);
            gravitons.Beat(graviton);
        });
        fields.Game.Play(0.2);
        Assert.Equal((field.ParticlesCapacity, field.ParticlesCapacity), (graviton.CountStored(), graviton.MissingFromCycle));
    }

    [Fact]
    public void A_particle_that_circles_around_a_large_field_comes_within_reach()
    {
        _built.Put(Place, 1);
        _built.Game.Tick(2);
        var particle = _built.World.Singleton<HotSpotParticleComponentData>().Entity;
        _built.World.Get<HotSpotParticleComponentData>(particle) = new("field", default, Place, Gravity, 21, 6);
        _built.World.Get<Body>(particle) = new Body(2);
        _built.World.Get<Transform>(particle).Position = Place + new Vector3(23, 0, 0);
        _built.World.Get<Velocity>(particle).Linear = new Vector3(0, 0, 28);
        _built.Build(Place);
        _built.Game.Play(30);
        Assert.Equal(1, _built.Held);
    }

    [Fact]
    public void Free_particles_turn_along_but_never_keep_a_field_from_being_emptied()
    {
        var graviton = _built.Build(Place);
        graviton.StorageCapacity = 8;
        _built.Put(Place, 10, field: null);
        _built.Game.Play(0.5);
        Assert.Equal(8, _built.Held);

        _built.Put(Place, 10);
        _built.Game.Play(0.5);
        Assert.Equal(8, _built.Held);
        _built.LetSwallow(graviton);
        Assert.Equal(8, graviton.CountStored());
    }

    [Fact]
    public void A_graviton_keeps_room_for_its_own_field_and_leaves_those_of_others_alone()
    {
        var field = _built.Game.Get<HotSpotGetterManager>().GetAllHotSpotsOnLayer(LayerTypeEnum.QGP).First(static field => field.FieldType == Gravity);
        var graviton = _built.Build(Place, field.OwnerUID);
        _built.Put(Place, graviton.StorageCapacity, field: "neighbour");
        _built.Game.Play(0.5);
        Assert.Equal(graviton.StorageCapacity - field.ParticlesCapacity, _built.Held);

        _built.Put(Place, field.ParticlesCapacity, field: field.OwnerUID);
        _built.Game.Play(0.5);
        Assert.Equal(graviton.StorageCapacity, _built.Held);

        _built.Build(Place + new Vector3(40, 0, 0), "neighbour");
        _built.Game.Play(0.5);
        Assert.Equal(field.ParticlesCapacity, _built.Held);
    }

    [Fact]
    public void A_graviton_out_of_sight_lets_go_of_its_particles()
    {
        var graviton = _built.Build(Place);
        _built.Put(Place, 10);
        _built.Game.Play(0.5);
        graviton.TilePosition = new Vector2Int(9, 0);
        _built.Game.Play(0.5);
        Assert.Equal(0, _built.Held);
    }

    [Fact]
    public void Free_particles_go_on_turning_when_their_companions_are_swallowed()
    {
        var graviton = _built.Build(Place);
        graviton.StorageCapacity = 16;
        _built.Put(Place, 10);
        _built.Put(Place, 6, field: null);
        _built.Game.Play(0.5);
        Assert.Equal(16, _built.Held);

        _built.LetSwallow(graviton);
        Assert.Equal((10, 6), (graviton.CountStored(), _built.Held));
    }

    [Fact]
    public void The_rest_of_an_earlier_cycle_does_not_limit_a_new_one()
    {
        var graviton = _built.Build(Place);
        _built.Put(Place, 10);
        _built.Game.Play(0.5);
        _built.Game.Do(() =>
        {
            _built.Manager.Beat(graviton);
            _built.Manager.Beat(graviton, isLate: true);
        });
        _built.Game.Play(0.2);
        Assert.Equal(10, graviton.CountStored());
    }

    [Fact]
    public void A_new_level_of_speed_counts_from_the_next_cycle_on()
    {
        var graviton = _built.Build(Place);
        var slow = _built.Manager.GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionSpeed);
        _built.Game.Pay(Quark, 10_000);
        _built.Game.Do(() => _built.Manager.Buy(graviton, GravitonUpgradeTypeEnum.CollectionSpeed));
        var fast = _built.Manager.GetUpgradeValue(graviton, GravitonUpgradeTypeEnum.CollectionSpeed);
        Assert.True(fast < slow);
        Assert.Equal(slow, Cycle(), 0.01);

        _built.LetSwallow(graviton);
        Assert.Equal(fast, Cycle(), 0.01);

        double Cycle()
        {
            var timer = _built.Game.Get<TimeManager>().GetTimeDataByGUIDAndCompletedActionType(graviton.UID, CompletedActionTypeEnum.GravitonCollect)!;
            return timer.TimestampEnd - timer.TimestampStart;
        }
    }

    [Fact]
    public void A_level_that_the_player_cannot_pay_for_is_not_sold()
    {
        var graviton = _built.Build(Place);
        _built.Game.Do(() => _built.Manager.Buy(graviton, GravitonUpgradeTypeEnum.Radius));
        Assert.Equal((0, 2.5f), (graviton.CurrentRadiusLevel, graviton.Radius));
    }

    [Fact]
    public void A_graviton_and_its_storage_are_there_after_a_restart()
    {
        _built.Build(Place);
        _built.Put(Place, 6);
        _built.Game.Play(0.5);

        // Another version may have saved other values.
        _built.Graviton.Radius = 3;
        _built.LetSwallow(_built.Graviton);

        _built.Restart();
        Assert.Equal((6, 2.5f), (_built.Graviton.CountStored(), _built.Graviton.Radius));
        _built.Put(Place, 4);
        _built.Game.Play(0.5);
        _built.LetSwallow(_built.Graviton);
        Assert.Equal(10, _built.Graviton.CountStored());
    }

    private List<float> Distances()
    {
        var distances = new List<float>();
        foreach (var particle in _built.World.Query<GravitonParticleComponentData, Transform>().InOrder())
            distances.Add(Vector3.Distance(_built.World.Get<Transform>(particle).Position.Flat(), Place));
        return distances;
    }
}
