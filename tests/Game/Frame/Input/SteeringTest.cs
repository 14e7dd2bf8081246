namespace Quenvell.Tests;

public sealed class SteeringTest : IDisposable
{
    private readonly FlownGame _flight = new();
    private int _clicks;

    public SteeringTest() => _flight.Game.Get<CameraModel>().CameraRayRequested += _ =>
    {
        _clicks++;
        return null;
    };

    public void Dispose() => _flight.Dispose();

    [Theory]
    [InlineData("finger")]
    [InlineData("keys")]
    [InlineData("arrows")]
    [InlineData("stick")]
    public void Every_way_to_steer_flies_up_the_screen_at_the_same_speed_and_glides_to_a_stop(string how)
    {
        var key = how == "keys" ? Key.W : Key.Up;
        if (how == "finger") _flight.DragUp();
        else if (how == "stick") _flight.Give(InputEventKind.Stick, y: 1);
        else _flight.Give(InputEventKind.KeyDown, key);
        _flight.Game.Play(1);
        var flown = _flight.Centre;

        if (how == "finger") _flight.Give(InputEventKind.PointerUp, Key.MouseLeft, 800, 200);
        else if (how == "stick") _flight.Give(InputEventKind.Stick);
        else _flight.Give(InputEventKind.KeyUp, key);
        _flight.Game.Tick();
        Assert.InRange((_flight.Centre - flown).Length(), 0.5f, 2);
        _flight.Game.Play(2);

        Assert.False(_flight.IsSteered);
        Assert.Equal(_flight.Centre.X, _flight.Centre.Z, 0.01f);
        Assert.InRange((_flight.Centre - flown).Length(), 10, 15);
        Assert.Equal(80, _flight.Centre.Length(), 2f);
    }

    [Fact]
    public void A_click_on_the_resting_joystick_reaches_what_lies_behind_it()
    {
        var ring = _flight.Joystick.Find<Widget>("JoystickVisual").ScreenBox;
        _flight.Give(InputEventKind.PointerDown, Key.MouseLeft, ring.Centre.X, ring.Y + 8);
        _flight.Game.Play(0.1);
        _flight.Give(InputEventKind.PointerUp, Key.MouseLeft, ring.Centre.X, ring.Y + 8);
        _flight.Game.Play(0.1);
        Assert.Equal((1, 0), (_clicks, _flight.Centre.Length()));
    }

    [Fact]
    public void The_joystick_only_shows_what_the_pointer_steers()
    {
        _flight.Game.Do(_flight.Joystick.Destroy);
        _flight.DragUp();
        _flight.Game.Play(1);
        Assert.InRange(_flight.Centre.Length(), 50, 80);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void The_same_stick_gives_the_same_distance_however_fast_the_display_draws(int framesPerSecond)
    {
        var pacer = new TickPacer();
        _flight.Give(InputEventKind.KeyDown, Key.W);
        for (var frame = 0; frame < framesPerSecond * 2; frame++) _flight.Game.Tick(pacer.Advance(1d / framesPerSecond, framesPerSecond));

        Assert.Equal(146, _flight.Centre.Length(), 2f);
    }

    [Fact]
    public void The_view_stops_softly_at_the_edge_of_the_playable_area()
    {
        _flight.Give(InputEventKind.KeyDown, Key.W);
        var before = _flight.Centre;
        var step = 0f;
        _flight.Game.PlayUntil(() =>
        {
            var now = (_flight.Centre - before).Length();
            var change = MathF.Abs(now - step);
            (before, step) = (_flight.Centre, now);
            Assert.InRange(change, 0, 0.2f);
            return _flight.Centre.Length() > FlownGame.Reach - 0.01f;
        });
        _flight.Game.Play(1);

        Assert.Equal(FlownGame.Reach, _flight.Centre.Length(), 0.1f);
    }

    [Fact]
    public void A_block_in_the_middle_of_a_drag_ends_it()
    {
        _flight.DragUp();
        _flight.Game.Play(0.5);
        Assert.True(_flight.IsSteered);

        var hold = _flight.Game.Get<PlayerHolds>().Take(this, PlayerHoldEnum.Input);
        _flight.Game.Play(1);
        var stopped = _flight.Centre;
        hold.End();
        _flight.Game.Play(1);

        Assert.False(_flight.IsSteered);
        Assert.Equal(0, (_flight.Centre - stopped).Length(), 0.1f);
    }

    [Fact]
    public void A_press_let_go_at_once_begins_and_ends_the_steering()
    {
        var heard = new List<string>();
        _flight.Game.Get<CameraModel>().ContactPerformed += _ => heard.Add("contact");
        _flight.Game.Get<CameraModel>().JoystickCancelled += () => heard.Add("end");
        _flight.Give(InputEventKind.PointerDown, Key.MouseLeft, 300, 300);
        _flight.Give(InputEventKind.PointerUp, Key.MouseLeft, 300, 300);
        _flight.Game.Tick(2);

        Assert.Equal(["contact", "end"], heard);
    }

    [Fact]
    public void A_button_never_starts_a_drag_but_a_short_press_on_the_world_is_a_click()
    {
        var clicks = 0;
        _flight.Joystick.Add(new Button { Offset = new Vector2(700, 400), Size = new Vector2(200, 100) });
        _flight.Game.Get<CameraModel>().CameraRayRequested += _ =>
        {
            clicks++;
            return null;
        };
        _flight.Game.Tick();

        _flight.DragUp();
        Assert.False(_flight.IsSteered);
        _flight.Give(InputEventKind.PointerUp, Key.MouseLeft, 800, 450);
        _flight.Game.Tick();
        Assert.Equal(0, _clicks);

        _flight.Give(InputEventKind.PointerDown, Key.MouseLeft, 300, 300);
        _flight.Game.Tick(5);
        _flight.Give(InputEventKind.PointerUp, Key.MouseLeft, 304, 300);
        _flight.Game.Tick();
        Assert.Equal(1, _clicks);

        _flight.DragUp();
        _flight.Give(InputEventKind.PointerUp, Key.MouseLeft, 800, 200);
        _flight.Game.Tick();
        Assert.Equal(1, _clicks);

        _flight.DragUp();
        _flight.Give(InputEventKind.PointerMove, Key.None, 800, 450);
        _flight.Give(InputEventKind.PointerUp, Key.MouseLeft, 800, 450);
        _flight.Game.Tick();
        Assert.Equal(1, _clicks);
    }

    [Fact]
    public void A_card_can_be_dragged_like_the_world_behind_it_but_nothing_there_is_selected()
    {
        var card = new Panel { Offset = new Vector2(700, 400), Size = new Vector2(200, 100), LetsDragsThrough = true };
        card.Add(new Panel { Size = new Vector2(200, 100) });
        _flight.Joystick.Add(card);
        _flight.Game.Play(0.5);
        _flight.Game.Click(new Vector2(800, 450));
        _flight.DragUp();
        Assert.Equal((0, true), (_clicks, _flight.IsSteered));

        _flight.Give(InputEventKind.PointerUp, Key.MouseLeft, 800, 200);
        card.Add(new Button { Size = new Vector2(200, 100) });
        _flight.Game.Play(0.5);
        _flight.DragUp();
        Assert.False(_flight.IsSteered);
    }
}
