/*
 * Exercises SignalBus with two declared signal types, one derived from the other. Handlers write
 * what they hear into a shared list, whose content and order the tests compare after firing.
 * Subscriptions may be tied to a Lifetime, and ending it silences the handler, even in the middle
 * of a signal. Handler failures are read from the recorded log.
 */
using System.Runtime.CompilerServices;

namespace Corvamere.Engine.Tests;

public sealed class SignalBusTest
{
    private readonly RecordedLog _log = new();
    private readonly SignalBus _bus;
    private readonly List<string> _heard = [];

    public SignalBusTest()
    {
        _bus = new SignalBus(new Logger<SignalBus>(_log));
        _bus.Declare<Sound>();
        // Has to be declared although nobody subscribes to it, because firing an undeclared type
        // throws.
        _bus.Declare<LoudSound>();
    }

    [Fact]
    public void Subscribers_hear_the_exact_type_in_their_order_each_once()
    {
        void First(Sound s) => _heard.Add("first " + s.Name);
        _bus.Subscribe<Sound>(First);
        _bus.Subscribe<Sound>(() => _heard.Add("second"));
        // The same handler again: it is not added a second time, so "first a" is heard once.
        _bus.Subscribe<Sound>(First);

        _bus.Fire(new Sound("a"));
        _bus.Fire(new LoudSound("b"));

        Assert.Equal(["first a", "second"], _heard);
    }

    [Fact]
    public void Changes_during_a_signal_skip_the_ended_and_make_the_added_wait()
    {
        var owner = new Lifetime();
        void Added() => _heard.Add("added");
        _bus.Subscribe<Sound>(s =>
        {
            _heard.Add(s.Name);
            owner.End();
            _bus.Subscribe<Sound>(Added);
            // Added is subscribed before the inner signal starts and is heard there. It came too
            // late for the outer one, so "added" appears once, after "inner". The name check stops
            // the recursion.
            if (s.Name == "outer") _bus.Fire(new Sound("inner"));
        });
        _bus.Subscribe<Sound>(() => _heard.Add("ended"), owner);

        _bus.Fire(new Sound("outer"));

        Assert.Equal(["outer", "inner", "added"], _heard);
    }

    [Fact]
    public void A_subscriber_that_stops_listening_is_forgotten_even_if_all_came_during_the_signal()
    {
        var listeners = new List<WeakReference>();
        _bus.Subscribe<Sound>(() => listeners.Add(ListenBriefly()));
        // Each firing subscribes a new listener and ends it at once. If the bus kept ended
        // handlers until some later clean-up outside a signal, all ten lists would survive the
        // collection.
        for (var i = 0; i < 10; i++) _bus.Fire(new Sound("a"));

        GC.Collect();

        Assert.InRange(listeners.Count(listener => listener.IsAlive), 0, 1);
    }

    [Fact]
    public void A_handler_that_throws_is_logged_and_the_next_one_runs()
    {
        _bus.Subscribe<Sound>(_ => throw new InvalidOperationException("broken"));
        _bus.Subscribe<Sound>(() => _heard.Add("next"));

        _bus.Fire(new Sound("a"));

        Assert.Equal(["next"], _heard);
        Assert.Contains("broken", Assert.Single(_log.Warnings));
    }

    [Fact]
    public void An_undeclared_signal_is_an_error() =>
        Assert.Contains("Int32", Assert.Throws<InvalidOperationException>(() => _bus.Fire(1)).Message);

    /// <summary>
    /// Without inlining, the local listener cannot linger in the caller's frame, where it could
    /// keep the list alive and spoil the count.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference ListenBriefly()
    {
        var listener = new List<Sound>();
        var owner = new Lifetime();
        _bus.Subscribe<Sound>(listener.Add, owner);
        owner.End();
        return new WeakReference(listener);
    }

    private record Sound(string Name);

    private sealed record LoudSound(string Name) : Sound(Name);
}
