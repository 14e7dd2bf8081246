/*
 * Checks when TickMemory reuses an answer. Each search returns its own number, so equal numbers
 * mean a remembered answer and a higher one means a new search.
 */
using Microsoft.Extensions.Logging.Abstractions;

namespace Corvamere.Engine.Tests;

public sealed class TickMemoryTest
{
    [Fact]
    public void An_answer_is_searched_for_once_in_a_tick_and_again_after_a_signal()
    {
        var time = new GameTime { IsTicking = true };
        var signals = new SignalBus(NullLogger<SignalBus>.Instance);
        signals.Declare<int>(optional: true);
        var memory = new TickMemory<string, int>(time, signals);
        var searches = 0;
        Assert.Equal((1, 1, 2), (Ask("a"), Ask("a"), Ask("b")));

        signals.Fire(0);
        Assert.Equal((3, 3), (Ask("a"), Ask("a")));

        time.Advance();
        Assert.Equal((4, 4), (Ask("a"), Ask("a")));

        time.IsTicking = false;
        // Outside a tick nothing is remembered, so the same question is searched for twice.
        Assert.Equal((5, 6), (Ask("a"), Ask("a")));

        int Ask(string question) => memory.Find(question, 0, (_, _) => ++searches);
    }
}
