namespace Corvamere.Engine.Tests;

public sealed class KeyPointerTest : IDisposable
{
    private readonly TestApplication _app = new(new()
    {
        ["W.xml"] = """
            <Canvas>
              <Button name="Close" offset="500 0" size="50 50"/>
              <ScrollView name="View" offset="0 100" size="600 120">
                <ColumnLayout fit="Height">
                  <Button name="First" size="600 60"><Button name="Help" anchor="Centre" size="40 40"/></Button>
                  <Button name="Off" size="600 60" interactable="false"/>
                  <Button name="Second" size="600 60"/>
                  <Button name="Third" size="600 60"/>
                </ColumnLayout>
              </ScrollView>
              <Slider name="Slider" offset="0 300" size="220 44" max="5" steps="true"/>
              <Panel name="Cover" size="1600 900" active="false" layer="5"><Button name="Ok" offset="0 600" size="80 50"/></Panel>
            </Canvas>
            """,
    });

    private readonly SceneObject _canvas;
    private readonly KeyPointer _keys;
    private readonly List<string> _clicks = [];

    public KeyPointerTest()
    {
        _canvas = _app.Create("W.xml");
        _keys = _app.Game.Get<KeyPointer>();
        _keys.IsOn = _keys.TakesArrows = true;
        foreach (var name in new[] { "Close", "First", "Help", "Second", "Third", "Ok" }) _canvas.Find<Button>(name).Clicked += () => _clicks.Add(name);
        _app.Play();
    }

    [Theory]
    [InlineData(Key.Up, Key.Down)]
    [InlineData(Key.W, Key.S)]
    public void Arrows_and_WASD_choose_the_next_button_in_their_direction_and_Enter_presses_it(Key up, Key down)
    {
        Press(up, Key.Enter, down, Key.Enter, down, Key.Enter, up, up, up, Key.Enter);
        Assert.Equal(["First", "Second", "Third", "Close"], _clicks);
    }

    [Fact]
    public void A_key_that_still_steers_as_a_window_opens_chooses_nothing_there()
    {
        _keys.TakesArrows = false;
        _keys.Handle([new InputEvent(InputEventKind.KeyDown, Key.W)]);
        _keys.TakesArrows = true;
        _keys.Handle([new InputEvent(InputEventKind.KeyDown, Key.W, Again: true)]);
        Assert.Null(_keys.Chosen);
    }

    [Fact]
    public void Tab_goes_through_all_buttons_and_begins_again()
    {
        var chosen = new List<string>();
        for (var i = 0; i < 7; i++)
        {
            Press(Key.Tab);
            chosen.Add(_keys.Chosen!.Name);
        }

        Assert.Equal(["Close", "First", "Help", "Second", "Third", "Slider", "Close"], chosen);
    }

    [Fact]
    public void Only_the_arrows_move_a_slider_that_is_chosen()
    {
        while (_keys.Chosen is not Slider) Press(Key.Tab);
        Press(Key.Right, Key.Right, Key.Left, Key.Enter);
        Assert.Equal(1, _canvas.Find<Slider>("Slider").Value);
    }

    [Fact]
    public void Whoever_takes_the_mouse_or_opens_a_window_chooses_anew()
    {
        Press(Key.Tab);
        _app.Game.Get<CanvasPointer>().Handle([new InputEvent(InputEventKind.PointerMove, Position: new Vector2(900, 700))]);
        _app.Play();
        Assert.Null(_keys.Chosen);

        Press(Key.Tab);
        _canvas.Find("Cover")!.Active = true;
        _app.Play();
        Press(Key.Enter);
        Assert.Empty(_clicks);
        Press(Key.Down, Key.Enter);
        Assert.Equal(["Ok"], _clicks);
    }

    [Fact]
    public void A_key_holds_a_button_and_leaves_the_pointer_at_the_mouse()
    {
        var (pointer, button) = (_app.Game.Get<CanvasPointer>(), _canvas.Find<Button>("First"));
        pointer.Handle([new InputEvent(InputEventKind.PointerMove, Position: new Vector2(900, 700))]);
        _keys.TryPress(button, Key.Space);
        _app.Play(60);
        Assert.Equal((true, 0), (button.IsPressed, _clicks.Count));
        _keys.Handle([new InputEvent(InputEventKind.KeyUp, Key.Space)]);
        Assert.Equal((false, 1, new Vector2(900, 700)), (button.IsPressed, _clicks.Count, pointer.Position));
    }

    [Fact]
    public void A_key_that_was_released_in_the_same_tick_does_not_hold_the_button()
    {
        var button = _canvas.Find<Button>("First");
        _keys.Handle([new InputEvent(InputEventKind.KeyDown, Key.Space), new InputEvent(InputEventKind.KeyUp, Key.Space)]);
        _keys.TryPress(button, Key.Space);
        Assert.Equal((false, 1), (button.IsPressed, _clicks.Count));
    }

    [Fact]
    public void A_disabled_button_can_be_chosen_if_it_says_what_is_missing()
    {
        var refusals = 0;
        _canvas.Find<Button>("Off").Refused += () => refusals++;
        foreach (var name in new[] { "Second", "Third", "Slider" }) _canvas.Find<Widget>(name).Interactable = false;
        Press(Key.Down, Key.Down, Key.Enter);
        Assert.Equal(("Off", 1), (_keys.Chosen?.Name, refusals));
    }

    [Fact]
    public void An_open_menu_keeps_the_choice_to_itself()
    {
        Press(Key.Tab);
        _keys.Within = _canvas.Find<Widget>("View");
        Press(Key.Up, Key.Up, Key.Enter);
        Assert.Equal(["First"], _clicks);
    }

    public void Dispose() => _app.Dispose();

    private void Press(params ReadOnlySpan<Key> keys)
    {
        foreach (var key in keys)
        {
            _keys.Handle([new InputEvent(InputEventKind.KeyDown, key), new InputEvent(InputEventKind.KeyUp, key)]);
            _app.Play(40); // Lists glide.
        }
    }
}
