namespace Corvamere.Engine;

internal abstract class SignalChannel;

/// <summary>The subscribers of one signal type.</summary>
internal sealed class SignalChannel<T>(bool optional, ILogger logger) : SignalChannel
{
    private readonly List<Subscription> _subscriptions = [];
    private int _running;
    private bool _hasRemoved;
    private bool _unheardReported = optional;

    public bool IsHeard => _subscriptions.Exists(static s => !s.IsOver);

    public void Add(Delegate key, Action<T> invoke, Lifetime? owner)
    {
        if (_running == 0) Compact();
        if (Find(key) is null) _subscriptions.Add(new Subscription(key, invoke, owner));
    }

    public void Remove(Delegate key)
    {
        if (Find(key) is not { } subscription) return;
        subscription.Remove();
        _hasRemoved = true;
        if (_running == 0) Compact();
    }

    public void Fire(T signal)
    {
        var count = _subscriptions.Count;
        if (count == 0) ReportUnheard();
        _running++;
        for (var i = 0; i < count; i++)
        {
            var subscription = _subscriptions[i];
            if (subscription.IsOver) continue;
            try
            {
                subscription.Invoke(signal);
            }
            catch (Exception exception)
            {
                logger.LogError(exception, "{Handler} failed on {Signal}.", Name(subscription.Key), typeof(T).Name);
            }
        }

        if (--_running == 0 && _hasRemoved) Compact();
    }

    private static string Name(Delegate handler) => $"{handler.Method.DeclaringType?.Name}.{handler.Method.Name}";

    private Subscription? Find(Delegate key)
    {
        foreach (var subscription in _subscriptions)
        {
            if (!subscription.IsOver && subscription.Key.Equals(key)) return subscription;
        }

        return null;
    }

    private void Compact()
    {
        _subscriptions.RemoveAll(static s => s.IsOver);
        _hasRemoved = false;
    }

    private void ReportUnheard()
    {
        if (_unheardReported) return;
        _unheardReported = true;
        logger.LogDebug("Nobody listens to {Signal}.", typeof(T).Name);
    }

    private sealed class Subscription(Delegate key, Action<T> invoke, Lifetime? owner)
    {
        public readonly Delegate Key = key;
        public readonly Action<T> Invoke = invoke;
        private bool _isRemoved;

        public bool IsOver => _isRemoved || owner is { Ended: true };

        public void Remove() => _isRemoved = true;
    }
}
