namespace Corvamere.Engine.Tests;

public sealed class CanvasDrawingTest : IDisposable, IBindsInstaller
{
    private readonly TestApplication _app;
    private readonly Stage _stage;
    private readonly Camera _camera = new() { Position = new Vector3(0, 160, -160), Rotation = Quaternion.CreateFromYawPitchRoll(0, MathF.PI / 4, 0) };

    public CanvasDrawingTest()
    {
        _stage = new Stage(new Logger<Stage>(new RecordedLog()));
        _stage.Add(_camera);
        _app = new TestApplication(new()
        {
            ["Interface/Styles.xml"] = "<Styles/>",
            ["Rows.xml"] = $"""
                <Canvas><GridLayout anchor="Fill" columns="4" cell="395 27">{string.Concat(Enumerable.Repeat("""
                  <Panel fill="120C36 171045" border="1"><Image sprite="crate" size="28 28"/><Label text="Storage &lt;b&gt;250&lt;/b&gt;" size="200 27"/>
                  <Gauge offset="200 4" size="190 20" value="0.5" filling="Cyan"/></Panel>
                  """, 125))}</GridLayout></Canvas>
                """,
            ["Label.xml"] = """<Canvas place="Ground" size="200 60" turn="0 0 0"><Button name="Go" anchor="Fill" fill="Violet"/></Canvas>""",
            ["Window.xml"] = """<Canvas><Panel name="Window" entrance="Window" size="100 100" fill="Violet"/></Canvas>""",
        }, this);
        File.Copy(Path.Combine(AppContext.BaseDirectory, "Atlas.bin"), _app.Game.Get<ContentFiles>().PathOf(Atlas.Key));
    }

    void IBindsInstaller.Binds(Bindings bind) => bind.Given(_stage);

    [Fact]
    public void A_canvas_on_which_nothing_changes_allocates_nothing()
    {
        _app.Create("Rows.xml");
        for (var i = 0; i < 30; i++) Frame();
        Assert.Equal(125 * (10 + 4), Frame()); // Ten letters, a panel, a sign, and a glowing filling.
        Assert.Equal(0, Measure.Allocations(20, () => Frame()));
        Assert.Single(_stage.Gather(1).Interface.Runs.ToArray());
    }

    [Theory]
    [InlineData(-60)]
    [InlineData(0)]
    [InlineData(90)]
    public void A_label_in_the_world_has_the_same_size_on_the_screen_from_near_and_far(float away)
    {
        var label = (Canvas)_app.Create("Label.xml");
        label.Place = CanvasPlace.Facing;
        label.IsLabel = true;
        label.Position = new Vector3(0, 0, away);
        Frame();
        Assert.Equal(label.Area.Size.X * Canvas.ScaleFor(_stage.Screen), label.ScreenBox.Width, 0.5f);
        Assert.Equal(label.Area.Size.Y * Canvas.ScaleFor(_stage.Screen), label.ScreenBox.Height, 0.5f);
    }

    [Theory]
    [InlineData("Ground")]
    [InlineData("Facing")]
    public void Buttons_in_the_world_are_pressed_where_they_appear(string place)
    {
        var label = (Canvas)_app.Create("Label.xml");
        label.Place = Enum.Parse<CanvasPlace>(place);
        label.Position = new Vector3(20, 0, 10);
        var button = label.Find<Button>("Go");
        var clicks = 0;
        button.Clicked += () => clicks++;
        Frame();

        var middle = _camera.View.ToScreen(label.Position);
        Assert.True(Vector2.Distance(middle, button.ScreenBox.Centre) < 2);
        foreach (var offset in new[] { new Vector2(60, 0), new Vector2(0, 15), new Vector2(0, 60), new Vector2(-140, 0) })
        {
            foreach (var kind in new[] { InputEventKind.PointerDown, InputEventKind.PointerUp })
                _app.Game.Run(() => _app.Game.Get<CanvasPointer>().Handle([new InputEvent(kind, Key.MouseLeft, middle + offset)]));
        }

        Assert.Equal(2, clicks);
        _camera.LayerMask = 0;
        Assert.Empty(_app.Game.Get<CanvasPointer>().HitsAt(middle));
    }

    [Fact]
    public void A_window_that_is_closed_fades_and_can_no_longer_be_pressed()
    {
        var window = _app.Create("Window.xml").Find("Window")!;
        for (var i = 0; i < 20; i++) Frame();
        Assert.Equal(1, Frame());
        window.Active = false;
        Assert.Empty(_app.Game.Get<CanvasPointer>().HitsAt(new Vector2(50)));
        Assert.Equal(1, Frame());
        for (var i = 0; i < 10; i++) Frame();
        Assert.Equal(0, Frame());
    }

    [Fact]
    public void A_window_comes_out_of_what_was_pressed_for_it()
    {
        var window = _app.Create("Window.xml").Find("Window")!;
        window.Active = false;
        Frame();
        _app.Game.Get<CanvasPointer>().Handle([new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, new Vector2(1000, 50))]);
        window.Active = true;
        Frame();
        Frame();
        var coming = PlaceOfWindow();
        for (var i = 0; i < 20; i++) Frame();
        Assert.True(coming > PlaceOfWindow() + 20);

        float PlaceOfWindow() => _stage.Gather(1).Interface.Quads[0].Rect.X;
    }

    [Fact]
    public void A_widget_that_fails_is_left_out_while_it_does_and_all_others_stay()
    {
        var canvas = _app.Create("Window.xml");
        var broken = new Broken { Size = new Vector2(50) };
        _app.Game.Run(() => canvas.Add(broken, 0));
        for (var i = 0; i < 20; i++) Frame();
        Assert.Equal(1, Frame());
        Assert.Contains("Broken", _app.Log.TakeErrors()[0]);
        broken.IsWell = true;
        Assert.Equal(2, Frame());
    }

    public void Dispose() => _app.Dispose();

    private int Frame()
    {
        _stage.BeginTick();
        _app.Game.Tick();
        return _stage.Gather(1).Interface.Quads.Length;
    }

    private sealed class Broken : Widget
    {
        public bool IsWell { get; set; }

        protected override void Draw(Painter paint)
        {
            if (!IsWell) throw new InvalidOperationException("broken");
            paint.Fill(Area, 0, Colour.White);
        }
    }
}
