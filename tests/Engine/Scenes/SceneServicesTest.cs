/*
 * Checks that services bound for one scene live exactly as long as that scene. The test class is
 * itself the installer: it hands its _heard list to the container and binds a Dealer for the scene
 * "Table" only. The Dealer and the Chip in the scene then write to that list in turn.
 */
namespace Corvamere.Engine.Tests;

public sealed class SceneServicesTest : IBindsInstaller
{
    private readonly List<string> _heard = [];

    void IBindsInstaller.Binds(Bindings bind)
    {
        bind.Given(_heard);
        bind.ForScene("Table", new TableInstaller());
    }

    [Fact]
    public void A_scene_has_services_that_start_tick_and_end_with_it()
    {
        using var app = new TestApplication(new() { ["Table.scene.xml"] = "<SceneObject><Chip/></SceneObject>" }, this);
        var scenes = app.Game.Get<Scenes>();
        app.Play();
        Assert.Empty(_heard);

        app.Game.Run(() => scenes.Load("Table"));
        app.Play(3);
        // The dealer starts before the chip's Created uses it. Three ticks are played, but only
        // two reach the dealer.
        Assert.Equal(["start", "chip on the table", "tick", "tick"], _heard);

        scenes.Unload("Table");
        app.Play(2);
        Assert.Equal("end", _heard[^1]);
        // Four lines from before and "end": no tick reached the dealer after the unload was
        // requested.
        Assert.Equal(5, _heard.Count);
    }

    public sealed class Dealer(List<string> heard) : IInitializable, ITickable, IDisposable
    {
        public void Initialize() => heard.Add("start");

        public void Tick() => heard.Add("tick");

        public void Take(string thing) => heard.Add($"{thing} on the table");

        public void Dispose() => heard.Add("end");
    }

    private sealed class TableInstaller : IBindsInstaller
    {
        public void Binds(Bindings bind) => bind.Single<Dealer>();
    }
}

public sealed class Chip : SceneComponent
{
    [Service] private readonly SceneServicesTest.Dealer _dealer = null!;

    protected override void Created() => _dealer.Take("chip");
}
