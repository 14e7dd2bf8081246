namespace Corvamere.Engine.Tests;

public sealed class ScrollingTest : IDisposable
{
    private readonly TestApplication _app = new(new()
    {
        ["List.xml"] = """
            <Canvas>
              <Panel size="500 400">
                <ScrollView name="View" size="300 200"><ColumnLayout name="Rows" fit="Height"><ItemList template="Row.xml"/></ColumnLayout></ScrollView>
                <Button name="Ok" offset="400 0" size="80 50"/>
                <Carousel name="Cards" offset="0 300" size="500 100" gap="0"/>
              </Panel>
              <Panel offset="400 100" size="200 100"><Button size="80 50"/></Panel>
            </Canvas>
            """,
        ["Row.xml"] = """<Button size="300 50"/>""",
    });

    private readonly SceneObject _canvas;
    private readonly ItemList _list;
    private readonly ScrollView _view;

    public ScrollingTest()
    {
        _canvas = _app.Create("List.xml");
        _list = _canvas.GetInChildren<ItemList>()!;
        _view = (ScrollView)_canvas.Find("View")!;
        Fill(10);
    }

    [Fact]
    public void A_list_has_a_row_for_each_thing_and_uses_them_again()
    {
        var first = _list.Rows.First();
        Fill(3);
        Assert.Equal(["0", "1", "2"], _list.Rows.Select(row => row.Name));
        Assert.Same(first, _list.Rows.First());
        Assert.Equal(150, _canvas.Find<Widget>("Rows").Box.Height);
    }

    [Fact]
    public void A_view_goes_where_it_is_told_and_never_beyond_its_ends()
    {
        Assert.Equal(1, _view.NormalizedPosition);
        _view.NormalizedPosition = 0;
        Assert.Equal(300, _view.Offscreen);
        _view.ScrollTo((Widget)_list.Rows.ElementAt(4), glides: false);
        Assert.Equal(125, _view.Offscreen);
        Send(InputEventKind.Wheel, new Vector2(10, 10), new Vector2(0, -100));
        _app.Play(120);
        Assert.Equal(300, _view.Offscreen);
        Fill(1);
        _app.Play(120);
        Assert.Equal(0, _view.Offscreen);
    }

    [Theory]
    [InlineData(25, 90)]
    [InlineData(125, 0)] // This button is on a panel in front.
    public void The_wheel_over_a_button_scrolls_the_list_beside_it(float y, float scrolled)
    {
        Send(InputEventKind.Wheel, new Vector2(440, y), new Vector2(0, -1));
        _app.Play(60);
        Assert.Equal(scrolled, _view.Offscreen);
    }

    [Theory]
    [InlineData(100, 20, "2")]
    [InlineData(250, 350, "card 1")]
    public void A_press_counts_on_what_the_wheel_has_just_brought_there(float x, float y, string reached)
    {
        var pressed = new List<string>();
        var cards = (Carousel)_canvas.Find("Cards")!;
        for (var i = 0; i < 3; i++) cards.Add(new Button { Name = $"card {i}", Size = new Vector2(100) });
        foreach (var button in _list.Rows.Concat(cards.Children).Cast<Button>()) button.Clicked += () => pressed.Add(button.Name);
        Send(InputEventKind.PointerMove, new Vector2(x, y));
        _app.Play(60);
        Send(InputEventKind.Wheel, new Vector2(x, y), new Vector2(0, -1));
        _app.Play(12);
        Click();
        Assert.Equal([reached], pressed);

        // The player doesn't expect this.
        _app.Play(60);
        _view.ScrollTo((Widget)_list.Rows.Last());
        cards.ScrollTo(0);
        _app.Play(12);
        Click();
        Assert.Single(pressed);

        void Click()
        {
            Send(InputEventKind.PointerDown, new Vector2(x, y));
            Send(InputEventKind.PointerUp, new Vector2(x, y));
        }
    }

    [Fact]
    public void Dragging_moves_the_view_and_presses_nothing()
    {
        var clicks = 0;
        foreach (var row in _list.Rows) ((Button)row).Clicked += () => clicks++;
        for (var scrolled = 0f; scrolled < 180; scrolled += 90) // The second time, the view still glides.
        {
            Send(InputEventKind.PointerDown, new Vector2(100, 180));
            for (var y = 170; y >= 60; y -= 10) Send(InputEventKind.PointerMove, new Vector2(100, y));
            Send(InputEventKind.PointerUp, new Vector2(100, 60));
            _app.Play();
            Assert.True(_view.Offscreen > scrolled + 90);
        }

        Assert.Equal(0, clicks);
    }

    [Fact]
    public void The_handle_of_the_bar_goes_along_with_the_pointer()
    {
        Send(InputEventKind.PointerDown, new Vector2(295, 40));
        for (var y = 50; y <= 160; y += 10) Send(InputEventKind.PointerMove, new Vector2(295, y));
        Send(InputEventKind.PointerUp, new Vector2(295, 160));
        _app.Play(60);
        Assert.Equal(260, _view.Offscreen, 1f); // The handle is 77 high and moves within 192. It was held at its eleventh pixel.
    }

    [Fact]
    public void A_view_that_is_hidden_while_it_is_dragged_can_be_used_again()
    {
        Send(InputEventKind.PointerDown, new Vector2(100, 180));
        Send(InputEventKind.PointerMove, new Vector2(100, 200));
        _view.Active = false;
        Send(InputEventKind.PointerUp, new Vector2(100, 200));
        _view.Active = true;
        _app.Play();

        Send(InputEventKind.Wheel, new Vector2(10, 10), new Vector2(0, -1));
        _app.Play(60);

        Assert.Equal(90, _view.Offscreen);
    }

    [Fact]
    public void A_carousel_brings_the_nearest_card_into_the_middle_and_may_go_round()
    {
        var cards = (Carousel)_canvas.Find("Cards")!;
        for (var i = 0; i < 8; i++) cards.Add(new Panel { Size = new Vector2(100) });
        _app.Play();
        Assert.Equal(0, cards.Focus);
        cards.Previous();
        _app.Play(90);
        Assert.Equal(0, cards.Focus);

        cards.Loops = true;
        cards.Previous();
        _app.Play(90);
        Assert.Equal(7, cards.Focus);
        cards.ScrollTo(2);
        _app.Play(90);
        Assert.Equal(0, cards.Children[2].Position.X, 0.01f);

        foreach (var hidden in cards.Children.Skip(2)) hidden.Active = false;
        cards.Next();
        _app.Play(90);
        Assert.Equal((2, 1), (cards.Count, cards.Focus));
        Assert.Equal(0, cards.Children[1].Position.X, 0.01f);
    }

    [Fact]
    public void A_card_that_is_chosen_before_a_carousel_has_its_place_is_in_the_middle_then()
    {
        var cards = (Carousel)_app.Create("List.xml").Find("Cards")!;
        cards.Loops = true;
        for (var i = 0; i < 5; i++) cards.Add(new Panel { Size = new Vector2(100) });
        cards.ScrollTo(4, glides: false);
        _app.Play();
        Assert.Equal((4, 0), (cards.Focus, cards.Children[4].Position.X));
    }

    [Fact]
    public void The_first_picture_of_a_round_carousel_already_shows_the_last_cards_beside_the_first()
    {
        var cards = (Carousel)_app.Create("List.xml").Find("Cards")!;
        cards.Loops = true;
        for (var i = 0; i < 8; i++) cards.Add(new Panel { Size = new Vector2(100) });
        _app.Play();
        Assert.Equal(-100, cards.Children[7].DrawnPose(0).Position.X);
    }

    public void Dispose() => _app.Dispose();

    private void Fill(int count)
    {
        _app.Game.Run(() => _list.Show<Button, int>([.. Enumerable.Range(0, count)], (row, number) => row.Name = $"{number}"));
        _app.Play();
    }

    private void Send(InputEventKind kind, Vector2 at, Vector2 amount = default) => _app.Game.Run(() =>
        _app.Game.Get<CanvasPointer>().Handle([new InputEvent(InputEventKind.PointerMove, Position: at), new InputEvent(kind, Key.MouseLeft, at, amount)]));
}
