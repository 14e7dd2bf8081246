namespace Corvamere.Engine.Tests;

public sealed class PortraitTest : IBindsInstaller
{
    void IBindsInstaller.Binds(Bindings bind) => bind.Single<Stage>();

    [Fact]
    public void A_portrait_is_drawn_only_while_the_player_can_see_it()
    {
        using var app = new TestApplication(new()
        {
            ["Gallery.xml"] = """
                <Canvas>
                  <ScrollView name="View" size="300 200">
                    <ColumnLayout fit="Height"><Widget size="300 600"/><Image name="Picture" size="100 100"><CountedPortrait/></Image></ColumnLayout>
                  </ScrollView>
                </Canvas>
                """,
        }, this);
        var stage = app.Game.Get<Stage>();
        stage.Remove(app.Game.Get<Canvases>()); // The interface itself would need its letters.
        var gallery = app.Create("Gallery.xml");
        var (view, portrait) = (gallery.Find<ScrollView>("View"), gallery.GetInChildren<CountedPortrait>()!);
        Assert.False(IsDrawn());
        view.NormalizedPosition = 0;
        Assert.True(IsDrawn());
        portrait.Object.Active = false;
        Assert.False(IsDrawn());

        bool IsDrawn()
        {
            app.Play(2);
            portrait.Pictures = 0;
            for (var frame = 0; frame < 4; frame++) stage.Gather(1);
            return portrait.Pictures > 0;
        }
    }
}

public sealed class CountedPortrait : Portrait
{
    public int Pictures { get; set; }

    public override void Draw(Frame frame) => Pictures++;
}
