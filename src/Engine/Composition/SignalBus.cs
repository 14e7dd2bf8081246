namespace Corvamere.Engine;

/// <summary>
/// Carries messages between features: by exact type, at once, in the order of subscription.
/// A handler whose owner ends while a signal is on its way is skipped, one added meanwhile waits for the next.
/// </summary>
public sealed class SignalBus(ILogger<SignalBus> logger)
{
    private readonly Dictionary<Type, SignalChannel> _channels = [];

    /// <summary>While the services start: who is bound first hears first, whenever he subscribes.</summary>
    internal IReadOnlyDictionary<Type, int>? Places { get; set; }

    /// <summary>An optional signal may go unheard without a word in the log.</summary>
    public void Declare<T>(bool optional = false) => _channels.TryAdd(typeof(T), new SignalChannel<T>(optional, logger));

    public void Fire<T>(T signal) => Channel<T>().Fire(signal);

    public void Fire<T>() where T : new() => Fire(new T());

    /// <summary>Somebody listens, so that a button for it does something.</summary>
    public bool IsHeard<T>() => Channel<T>().IsHeard;

    /// <summary>Until the owner ends.</summary>
    public void Subscribe<T>(Action<T> handler, Lifetime? owner = null) => Channel<T>().Add(handler, handler, owner, PlaceOf(handler));

    public void Subscribe<T>(Action handler, Lifetime? owner = null) => Channel<T>().Add(handler, _ => handler(), owner, PlaceOf(handler));

    private int PlaceOf(Delegate handler)
    {
        if (Places is null) return int.MaxValue;
        for (var type = handler.Target?.GetType(); type is not null; type = type.DeclaringType)
        {
            if (Places.TryGetValue(type, out var place)) return place;
        }

        return int.MaxValue;
    }

    private SignalChannel<T> Channel<T>() =>
        _channels.TryGetValue(typeof(T), out var channel)
            ? (SignalChannel<T>)channel
            : throw new InvalidOperationException($"No installer declares the signal {typeof(T).Name}.");
}
