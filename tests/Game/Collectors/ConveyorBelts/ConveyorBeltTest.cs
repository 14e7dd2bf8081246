using System.Collections.Immutable;
using Microsoft.Extensions.Logging.Abstractions;
using static Quenvell.Game.ResourceTypeEnum;

namespace Quenvell.Tests;

public sealed class ConveyorBeltTest : IDisposable
{
    private readonly BuiltGravitons _built = new();
    private readonly GravitonData _graviton;

    public ConveyorBeltTest()
    {
        _graviton = _built.Build(BuiltGravitons.Place);
        _built.BuildString();
    }

    private double Home => _built.Game.Owned(Quark);

    /// <summary>Number of particles that are on the way, and therefore neither in the wallet nor in the graviton.</summary>
    private int OnTheWay => _built.Game.Get<ConveyorBeltManager>().ConveyorBeltResourcesPackets.Sum(static packet => packet.Particles.Length);

    public void Dispose() => _built.Dispose();

    [Fact]
    public void A_load_rides_home_and_is_paid_when_it_arrives()
    {
        Assert.NotEmpty(_graviton.ConnectedConveyorUID);
        Store(20);
        _built.Game.Play(1.1);
        Assert.Equal((0, 20, 0), (_graviton.CountStored(), OnTheWay, Home));
        Assert.Equal(6, Assert.Single(_built.Game.Get<ShownConveyorBelts>().All).RiderCount);

        _built.Game.Play(15);
        Assert.Equal((0, 20), (OnTheWay, Home));
    }

    [Theory]
    [InlineData(0.5)]
    [InlineData(1.1)]
    [InlineData(3)]
    [InlineData(6)]
    public void A_load_on_its_way_arrives_exactly_once_whenever_the_game_is_closed(double seconds)
    {
        Store(20);
        _built.Game.Play(seconds);
        _built.Restart();
        Assert.Equal(20, _built.Graviton.CountStored() + OnTheWay + Home);

        _built.Game.Play(20);
        Assert.Equal(20, Home);
        _built.Restart(TimeSpan.FromMinutes(1));
        _built.Game.Play(2);
        Assert.Equal(20, Home);
    }

    [Fact]
    public void The_disk_knows_each_particle_once_at_whatever_moment_the_game_dies()
    {
        var disk = new RecordedDisk(ImmutableDictionary<string, byte[]>.Empty);
        using var game = new PlayedGame(new TestBindings(bind => bind.Given<ISaveFiles>(disk)));
        game.OpenWorld();
        game.Show(LayerTypeEnum.QGP);
        game.Fire(new StructureCreationSignal
        {
            StructureGroupType = StructureGroupTypeEnum.Graviton,
            WorldPosition = BuiltGravitons.Place,
            ParentUID = "field",
        });
        game.Fire(new StructureCreationSignal { StructureGroupType = StructureGroupTypeEnum.ConveyorBelt, ParentUID = "field" });
        game.Fire(new GravitonStorageCollectSignal
        {
            GravitonUID = game.Get<GravitonManager>().GravitonDataList[0].UID,
            ResourcesToStorage = new() { [Quark] = 20 },
        });
        var found = new HashSet<double>();
        for (var tick = 0; tick < 20 * GameTime.TicksPerSecond; tick++)
        {
            disk.Forget();
            game.Tick();
            game.Get<SaveManager>().Flush();
            if (tick % 10 == 0 || disk.States.Count > 1) found.UnionWith(disk.States.Select(state => CountOn(game, new RecordedDisk(state))));
        }

        Assert.Equal(20, game.Owned(Quark));
        Assert.Equal([0, 20], found.Order());
    }

    [Fact]
    public void What_a_graviton_asks_for_is_paid_at_once_and_comes_back_if_its_field_refuses_it()
    {
        _built.Game.Pay(Quark, 10);
        Pull(12);
        Assert.Equal((10, 0), (Home, OnTheWay));
        Pull(4);
        Assert.Equal((6, 4), (Home, OnTheWay));

        _built.Restart();
        _built.Game.Play(20);
        Assert.Equal((10, 0), (Home, OnTheWay));
    }

    [Fact]
    public void A_string_feeds_its_gluon_field_with_a_whole_load_and_again_when_the_field_waits()
    {
        using var fields = new FieldsInWorld();
        var (game, field) = (fields.Game, fields.Field(HotSpotFieldTypeEnum.Magnetic));
        var load = field.ParticlesCapacity;
        fields.Records.GetMagneticFieldDataByGUID(field.OwnerUID)!.StorageCount = 4;
        game.Automate(field);
        game.Pay(Quark, load - 1);
        game.Play(3);
        Assert.Equal(load - 1, game.Owned(Quark));
        game.Pay(Quark, 9 * load + 1);
        game.PlayUntil(() => field.FieldState == HotSpotFieldStateEnum.Production);
        game.Play(10);
        Assert.Equal(9 * load, game.Owned(Quark));

        fields.LetPass(61);
        fields.Take(field, field.ParticlesRemainToCollect);
        game.Play(3);
        Assert.Equal(8 * load, game.Owned(Quark));
    }

    [Fact]
    public void A_field_begins_to_work_when_its_load_arrives_even_if_the_player_is_away()
    {
        using var fields = new FieldsInWorld();
        var (game, field) = (fields.Game, fields.Field(HotSpotFieldTypeEnum.Magnetic));
        game.Automate(field);
        game.Pay(Quark, field.ParticlesCapacity);
        game.PlayUntil(() => game.Owned(Quark) == 0);
        game.Minimise(TimeSpan.FromSeconds(100));
        game.Tick();
        Assert.Equal(HotSpotFieldStateEnum.CollectProducts, field.FieldState);
    }

    [Fact]
    public void Strings_are_shown_in_their_layer_and_below_it()
    {
        Assert.Single(_built.Game.Get<ShownConveyorBelts>().All);
        _built.Game.Show(LayerTypeEnum.Atom);
        Assert.Empty(_built.Game.Get<ShownConveyorBelts>().All);
        _built.Build(BuiltGravitons.Place, "other");
        _built.BuildString("other");
        _built.Game.Show(LayerTypeEnum.QGP);
        Assert.Equal(2, _built.Game.Get<ShownConveyorBelts>().All.Count);
    }

    private void Store(int quarks) =>
        _built.Game.Fire(new GravitonStorageCollectSignal { GravitonUID = _graviton.UID, ResourcesToStorage = new() { [Quark] = quarks } });

    private void Pull(int quarks) => _built.Game.Fire(new ConveyorBeltOperationSignal
    {
        ConveyorOwnerUID = _graviton.UID,
        OperationType = ConveyorOperationTypeEnum.PullResources,
        OperationTimestamp = _built.Game.Host.Clock.GetUtcNow().UtcDateTime,
        Particles = [.. Enumerable.Repeat(ParticleTypeEnum.QuarkRed, quarks)],
    });

    private static double CountOn(PlayedGame game, ISaveFiles files)
    {
        var store = new SaveStore(files, new SaveSettings(), game.Host.Clock, NullLogger<SaveStore>.Instance);
        return (Read<Dictionary<ResourceTypeEnum, double>>("Player", "ResourcesManager_resourcesDictionary")?.GetValueOrDefault(Quark) ?? 0)
            + (Read<List<GravitonData>>("Structures", "GravitonManager_gravitonDataList")?.Sum(static graviton => graviton.CountStored()) ?? 0)
            + (Read<List<ConveyorBeltResourcesPacket>>("Structures", "ConveyorBeltManager_conveyorBeltResourcesPackets")
                ?.Sum(static packet => packet.Particles.Length) ?? 0);

        T? Read<T>(string file, string key) => store.TryGet(file, key, typeof(T), out var value) ? (T?)value : default;
    }
}
