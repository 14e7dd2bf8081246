namespace Corvamere.Engine.Tests;

public sealed class CanvasPointerTest : IDisposable
{
    private readonly TestApplication _app = new(new()
    {
        ["Hud.xml"] = """
            <Canvas>
              <Button name="Build" offset="100 100" size="68 68"><Image anchor="Fill" sprite="hammer"/></Button>
              <Button name="Boost" offset="200 100" size="68 68"/>
              <Panel name="Window" active="false" offset="50 50" size="400 300" layer="5">
                <Button name="Close" anchor="TopRight" size="52 52"/>
              </Panel>
            </Canvas>
            """,
    });

    private readonly List<string> _clicks = [];
    private readonly SceneObject _hud;
    private readonly CanvasPointer _pointer;

    public CanvasPointerTest()
    {
        _hud = _app.Create("Hud.xml");
        _pointer = _app.Game.Get<CanvasPointer>();
        foreach (var name in new[] { "Build", "Boost", "Close" }) _hud.Find<Button>(name).Clicked += () => _clicks.Add(name);
        _app.Play();
    }

    [Fact]
    public void The_topmost_button_gets_the_press_and_nothing_passes_through()
    {
        Click(130, 130);
        Assert.Equal(["Build"], _clicks);
        _hud.Find("Window")!.Active = true;
        _app.Play();
        Click(130, 130);
        Click(420, 70);
        Assert.Equal(["Build", "Close"], _clicks);
        Assert.Equal([0, 5], _pointer.HitsAt(new Vector2(420, 70)).Select(w => w.Layer));
        Assert.Empty(_pointer.HitsAt(new Vector2(700, 70)));

        // A transparent widget doesn't receive clicks.
        ((Widget)_hud).Alpha = 0;
        Assert.Empty(_pointer.HitsAt(new Vector2(130, 130)));
    }

    [Fact]
    public void A_press_counts_only_where_it_began_and_while_the_button_can_be_used()
    {
        Send(InputEventKind.PointerDown, 130, 130);
        Send(InputEventKind.PointerUp, 300, 300);
        _hud.Find<Button>("Build").Interactable = false;
        Click(130, 130);
        _pointer.Enabled = false;
        Click(130, 130);
        Assert.True(_pointer.TakesPointer(new Vector2(700, 70)));
        Assert.Empty(_clicks);
    }

    [Fact]
    public void A_press_hits_nothing_that_has_just_come_under_the_pointer()
    {
        Send(InputEventKind.PointerMove, 130, 130);
        _hud.Find<Button>("Close").Offset = new Vector2(-300, 40);
        _app.Play(70);
        _hud.Find("Window")!.Active = true;
        _app.Play();
        Click(130, 130);
        Assert.Empty(_clicks);
        Assert.True(_pointer.TakesPointer(new Vector2(130, 130)));
        Click(110, 110);
        Assert.Equal(["Close"], _clicks);
        _app.Play(30);
        Click(130, 130);
        Assert.Equal(["Close", "Close"], _clicks);
    }

    [Fact]
    public void A_double_click_reaches_no_button_that_slides_under_it()
    {
        var (build, boost) = (_hud.Find<Button>("Build"), _hud.Find<Button>("Boost"));
        build.Clicked += () => (build.Offset, boost.Offset) = (boost.Offset, build.Offset);
        DoubleClick();
        Assert.Equal(["Build"], _clicks);
        _app.Play(20);
        Click(130, 130);
        Assert.Equal(["Build", "Boost"], _clicks);
    }

    [Theory]
    [InlineData(1, 3)]
    [InlineData(2, 1)]
    public void Of_several_quick_presses_only_the_first_counts_if_the_button_then_does_something_else(int purpose, int clicks)
    {
        var build = _hud.Find<Button>("Build");
        build.Purpose = 1;
        build.Clicked += () => build.Purpose = purpose;
        _app.Play();
        DoubleClick();
        _app.Play(12);
        Click(130, 130);
        Assert.Equal(clicks, _clicks.Count);
    }

    [Fact]
    public void Quick_presses_count_after_a_second_on_another_button_but_never_if_the_same_one_does_something_else()
    {
        var build = _hud.Find<Button>("Build");
        build.Purpose = 1;
        build.Clicked += () => build.Purpose = 2;
        _app.Play();
        PressQuickly();
        Assert.Equal(["Build"], _clicks);

        _hud.Find<Button>("Close").Offset = new Vector2(-300, 40);
        _hud.Find("Window")!.Active = true;
        PressQuickly();
        Assert.InRange(_clicks.Count(static click => click == "Close"), 1, 6);

        void PressQuickly()
        {
            for (var i = 0; i < 10; i++)
            {
                Click(130, 130);
                _app.Play(12);
            }
        }
    }

    [Fact]
    public void A_press_does_nothing_if_the_button_does_something_else_before_it_is_released()
    {
        Send(InputEventKind.PointerDown, 130, 130);
        _hud.Find<Button>("Build").Purpose = 2;
        _app.Play();
        Send(InputEventKind.PointerUp, 130, 130);
        Assert.Empty(_clicks);
    }

    [Fact]
    public void A_button_that_is_held_lets_go_once_it_can_no_longer_be_used()
    {
        var build = _hud.Find<Button>("Build");
        Send(InputEventKind.PointerDown, 130, 130);
        Assert.True(build.IsPressed);
        build.Interactable = false;
        Send(InputEventKind.PointerMove, 130, 131);
        Send(InputEventKind.PointerUp, 130, 131);
        Assert.False(build.IsPressed);
        Assert.Empty(_clicks);
    }

    public void Dispose() => _app.Dispose();

    /// <summary>With a hand that isn't quite still.</summary>
    private void DoubleClick()
    {
        Click(130, 130);
        _app.Play(8);
        Click(132, 129);
    }

    private void Click(float x, float y)
    {
        Send(InputEventKind.PointerDown, x, y);
        Send(InputEventKind.PointerUp, x, y);
    }

    private void Send(InputEventKind kind, float x, float y) => _app.Game.Run(() => _pointer.Handle([new InputEvent(kind, Key.MouseLeft, new Vector2(x, y))]));
}
