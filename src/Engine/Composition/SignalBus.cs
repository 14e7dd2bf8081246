namespace Corvamere.Engine;

/// <summary>
/// Carries messages between features: by exact type, immediately, in the order of subscription. A handler whose owner ends during a signal is skipped, and one
/// that is added during a signal only gets the next.
/// </summary>
public sealed class SignalBus(ILogger<SignalBus> logger)
{
    private readonly Dictionary<Type, SignalChannel> _channels = [];

    /// <summary>Set only while the services start. Handlers are then called in the order in which their services were bound, whenever they subscribe.</summary>
    internal IReadOnlyDictionary<Type, int>? Places { get; set; }

    /// <summary>Nothing is logged if an optional signal has no subscribers.</summary>
    public void Declare<T>(bool optional = false) => _channels.TryAdd(typeof(T), new SignalChannel<T>(optional, logger));

    public void Fire<T>(T signal) => Channel<T>().Fire(signal);

    public void Fire<T>() where T : new() => Fire(new T());

    /// <summary>The subscription lasts until the owner ends. Without an owner it never ends.</summary>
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
