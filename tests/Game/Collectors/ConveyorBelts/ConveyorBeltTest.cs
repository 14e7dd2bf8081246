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

    /// <summary>What is neither in the wallet nor in the graviton.</summary>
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
    public void Whenever_the_game_is_closed_all_arrives_once(double seconds)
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
}
