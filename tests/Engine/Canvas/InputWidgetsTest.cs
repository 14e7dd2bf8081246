using System.Text;

namespace Corvamere.Engine.Tests;

public sealed class InputWidgetsTest : IDisposable
{
    private readonly TestApplication _app = new(new()
    {
        ["W.xml"] = """
            <Canvas>
              <Slider name="Slider" size="220 44" min="1" max="5" steps="true" value="1"/>
              <TextField name="Field" offset="0 100" size="220 44" limit="6"/>
              <Button name="Button" offset="400 0" size="60 60"/>
              <Label name="Text" offset="600 0" size="300 60"
                text='See &lt;u&gt;&lt;link="terms"&gt;the terms&lt;/link&gt;&lt;/u&gt; or &lt;link=web&gt;the web&lt;/link&gt;'/>
              <HighlightMask name="Mask" active="false"/>
            </Canvas>
            """,
    });

    private readonly SceneObject _canvas;
    private readonly CanvasPointer _pointer;

    public InputWidgetsTest()
    {
        _canvas = _app.Create("W.xml");
        _pointer = _app.Game.Get<CanvasPointer>();
        _app.Play();
    }

    [Fact]
    public void A_slider_reports_each_new_value_whatever_has_set_it()
    {
        var slider = _canvas.Find<Slider>("Slider");
        var values = new List<float>();
        slider.ValueChanged += values.Add;
        slider.Value = 3;
        slider.Value = 3.2f;
        slider.Value = 99;
        Click(110, 20);
        Assert.Equal([3, 5, 3], values);
    }

    [Fact]
    public void A_field_takes_what_is_typed_up_to_its_limit()
    {
        var field = (TextField)_canvas.Find("Field")!;
        var submitted = new List<string>();
        field.Submitted += submitted.Add;
        Click(10, 120);
        foreach (var letter in "Ada<b>!") Send(new InputEvent(InputEventKind.Text, Character: new Rune(letter)));
        Assert.Equal("Ada<b>", field.Text);
        foreach (var key in new[] { Key.Backspace, Key.Left, Key.Delete, Key.Home, Key.Delete, Key.Enter }) Send(new InputEvent(InputEventKind.KeyDown, key));
        Assert.Equal(["da<"], submitted);
        Assert.True(_pointer.TakesKeys);
        Click(500, 500);
        Send(new InputEvent(InputEventKind.Text, Character: new Rune('x')));
        Assert.Equal("da<", field.Text);
    }

    [Fact]
    public void Links_in_a_text_are_pressed_where_they_stand()
    {
        var links = new List<string>();
        _canvas.Find<Label>("Text").LinkClicked += links.Add;
        foreach (var x in new[] { 610, 680, 725, 770, 890 }) Click(x, 30);
        Assert.Equal(["terms", "web"], links);
    }

    [Fact]
    public void A_highlight_keeps_presses_from_everything_but_its_target()
    {
        var clicks = 0;
        _canvas.Find<Button>("Button").Clicked += () => clicks++;
        var mask = _canvas.Find<HighlightMask>("Mask");
        mask.Active = true;
        _app.Play();
        Click(430, 30);
        Assert.Equal(0, clicks);
        mask.Target = _canvas.Find<Button>("Button");
        _app.Play(20);
        Click(430, 30);
        Click(110, 20);
        Assert.Equal((1, 1f), (clicks, _canvas.Find<Slider>("Slider").Value));
    }

    public void Dispose() => _app.Dispose();

    private void Click(float x, float y)
    {
        Send(new InputEvent(InputEventKind.PointerDown, Key.MouseLeft, new Vector2(x, y)));
        Send(new InputEvent(InputEventKind.PointerUp, Key.MouseLeft, new Vector2(x, y)));
    }

    private void Send(in InputEvent input)
    {
        var one = input;
        _app.Game.Run(() => _pointer.Handle([one]));
    }
}
