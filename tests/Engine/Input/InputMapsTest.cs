using static Corvamere.Engine.InputEventKind;

namespace Corvamere.Engine.Tests;

public sealed class InputMapsTest : IDisposable
{
    private readonly RecordedLog _log = new();
    private readonly HeadlessHost _host;
    private readonly InputMaps _maps;
    private readonly Surface _surface = new();
    private readonly TestMap _map = new();
    private readonly List<string> _heard = [];

    public InputMapsTest()
    {
        _host = new HeadlessHost(_log);
        _maps = new InputMaps([_surface], new Logger<InputMaps>(_log), _host);
        Listen("press", _map.Press);
        Listen("wheel", _map.Wheel);
        Listen("move", _map.Move);
    }

    [Fact]
    public void Each_event_is_heard_once_and_by_the_enabled_map_only()
    {
        Tick(Down(5, 5));
        Assert.Empty(_heard);

        _maps.Enabled = _map;
        Tick(new InputEvent(PointerUp, Key.MouseLeft));
        Assert.Empty(_heard);

        Tick(Down(7, 8), new InputEvent(PointerMove, Position: new Vector2(8, 8)));
        Tick(new InputEvent(PointerUp, Key.MouseLeft, new Vector2(9, 8)));
        Assert.Equal(["press+ 7,8", "press- 9,8"], Heard());

        Tick(new InputEvent(Wheel, Amount: new Vector2(0, 2)));
        Tick();
        Tick();
        Assert.Equal(["wheel+ 9,8", "wheel- 9,8"], Heard());

        Tick(Down(1, 1));
        _maps.Enabled = null;
        Assert.Equal(["press+ 1,1", "press- 1,1"], Heard());
    }

    [Fact]
    public void Input_for_the_interface_triggers_no_action()
    {
        _maps.Enabled = _map;
        _surface.Covers = true;
        Tick(Down(3, 3), new InputEvent(Wheel, Amount: Vector2.UnitY), new InputEvent(KeyDown, Key.W));
        _surface.Covers = false;
        Tick(new InputEvent(PointerMove, Position: new Vector2(50, 50)));

        Assert.Empty(_heard);
        Assert.Equal(new Vector2(50, 50), _map.Pointer.Value);
    }

    [Fact]
    public void Keys_and_stick_give_the_same_direction()
    {
        _maps.Enabled = _map;
        Tick(new InputEvent(KeyDown, Key.W), new InputEvent(KeyDown, Key.D));
        Assert.Equal(1, _map.Move.Value.Length(), 1e-5f);
        Assert.Equal(_map.Move.Value.X, _map.Move.Value.Y);

        Tick(new InputEvent(KeyUp, Key.W), new InputEvent(KeyUp, Key.D), new InputEvent(Stick, Amount: new Vector2(0, -0.5f)));
        Assert.Equal(new Vector2(0, -0.5f), _map.Move.Value);
    }

    [Fact]
    public void A_listener_that_fails_leaves_nothing_held()
    {
        _maps.Enabled = _map;
        Tick(Down(1, 1), new InputEvent(KeyDown, Key.W));
        _map.Press.Cancelled += () => throw new InvalidOperationException("broken");
        _map.Move.Cancelled += () => throw new InvalidOperationException("broken");

        _maps.Enabled = null;

        Assert.False(_map.Press.IsActive || _map.Move.IsActive);
        Assert.Equal(2, _log.Warnings.Count);
        _maps.Enabled = _map;
        Assert.True(_map.IsEnabled);
    }

    public void Dispose() => _host.Dispose();

    private static InputEvent Down(float x, float y) => new(PointerDown, Key.MouseLeft, new Vector2(x, y));

    private void Listen(string name, InputAction action)
    {
        action.Started += () => _heard.Add($"{name}+ {_map.Pointer.Value.X},{_map.Pointer.Value.Y}");
        action.Cancelled += () => _heard.Add($"{name}- {_map.Pointer.Value.X},{_map.Pointer.Value.Y}");
    }

    private string[] Heard()
    {
        string[] heard = [.. _heard];
        _heard.Clear();
        return heard;
    }

    private void Tick(params InputEvent[] events)
    {
        foreach (var input in events) _host.Give(input);
        _host.Step(_maps.Run);
    }

    private sealed class Surface : IInputClaim
    {
        public bool Covers { get; set; }

        public bool TakesKeys => Covers;

        public bool TakesPointer(Vector2 position) => Covers;
    }

    private sealed class TestMap : ActionMap
    {
        public InputAction Pointer { get; } = InputAction.Reading(InputBinding.Pointer);

        public InputAction Press { get; } = InputAction.Press(Key.MouseLeft);

        public InputAction Wheel { get; } = InputAction.Reading(InputBinding.Wheel);

        public InputAction Move { get; } = InputAction.Reading(InputBinding.Stick, InputBinding.Directions(Key.W, Key.A, Key.S, Key.D));

        protected override IEnumerable<InputAction> Actions => [Pointer, Press, Wheel, Move];
    }
}
