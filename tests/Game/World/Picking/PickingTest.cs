namespace Quenvell.Tests;

public sealed class PickingTest : IDisposable
{
    private readonly PlayedGame _game = new(new TestBindings(static bind =>
    {
        bind.Given<Pickable>(new Pickable<GameEntityComponentData, PlanetNamedSignal>(
            2, 0, static entity => entity.GameEntityType == GameEntityTypeEnum.Planet ? new PlanetNamedSignal(entity.UID) : null));
        bind.Given<Pickable>(new Pickable<string, StarNamedSignal>(2, 0, static name => name == "dark" ? null : new StarNamedSignal(name)));
    }));

    private readonly List<string> _heard = [];

    public PickingTest()
    {
        var signals = _game.Get<SignalBus>();
        signals.Declare<PlanetNamedSignal>();
        signals.Declare<StarNamedSignal>();
        signals.Subscribe<PlanetNamedSignal>(signal => _heard.Add(signal.UID));
        signals.Subscribe<StarNamedSignal>(signal => _heard.Add(signal.Name));
        _game.OpenWorld();
        _game.Get<World>()
            .Create(new Transform(new Vector3(0, 0, 0), Quaternion.Identity, 5), new GameEntityComponentData("planet", GameEntityTypeEnum.Planet));
        _game.Get<World>().Create(new Transform(new Vector3(0, 20, 0)), "star");
        _game.Get<World>().Create(new Transform(new Vector3(0, 40, 0)), "dark");
    }

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, "star")]
    [InlineData(9, "planet")]
    [InlineData(11, null)]
    public void The_first_object_under_a_click_answers(float x, string? answer)
    {
        Click(new Vector3(x, 100, 0));
        Assert.Equal(answer is null ? [] : [answer], _heard);

        Click(new Vector3(0, 100, 0));
        Assert.Equal("star", _heard[^1]);
    }

    [Fact]
    public void A_click_reaches_only_so_far()
    {
        Click(new Vector3(0, 1_030, 0));
        Assert.Empty(_heard);
    }

    private void Click(Vector3 from)
    {
        _game.Do(() => _game.Get<InputAdapter>().SelectObject(new Ray(from, -Vector3.UnitY)));
        _game.Tick();
    }

    private sealed record PlanetNamedSignal(string UID);

    private sealed record StarNamedSignal(string Name);
}
