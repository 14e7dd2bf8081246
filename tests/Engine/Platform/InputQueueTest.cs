using static Corvamere.Engine.InputEventKind;

namespace Corvamere.Engine.Tests;

public sealed class InputQueueTest
{
    private readonly InputQueue _queue = new();

    [Fact]
    public void Clicks_of_one_frame_are_spread_over_its_ticks_and_everything_keeps_its_order()
    {
        InputEvent[] events =
        [
            new(PointerMove, Position: Vector2.One), Mouse(PointerDown), new(Wheel), Mouse(PointerUp), new(PointerMove), Mouse(PointerDown),
            new(KeyDown, Key.W), new(KeyDown, Key.W, Again: true), Mouse(PointerUp), new(KeyUp, Key.W), new(Text), new(PointerMove),
        ];
        foreach (var input in events) _queue.Add(input);

        var ticks = Enumerable.Range(0, 5).Select(_ => Next()).ToArray();
        Assert.Equal([3, 2, 3, 4, 0], ticks.Select(static tick => tick.Length));
        Assert.Equal(events, ticks.SelectMany(static tick => tick));
    }

    [Fact]
    public void A_flood_of_clicks_does_not_pile_up()
    {
        for (var tick = 0; tick < 100; tick++)
        {
            for (var i = 0; i < 10; i++) _queue.Add(Mouse(i % 2 == 0 ? PointerDown : PointerUp));
            Next();
        }

        var rest = 0;
        while (Next().Length > 0) rest++;
        Assert.InRange(rest, 1, 20);
    }

    private static InputEvent Mouse(InputEventKind kind) => new(kind, Key.MouseLeft);

    private InputEvent[] Next()
    {
        _queue.BeginTick();
        return _queue.Events.ToArray();
    }
}
