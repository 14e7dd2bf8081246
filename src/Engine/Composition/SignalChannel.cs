namespace Corvamere.Engine;

internal abstract class SignalChannel;

internal sealed class SignalChannel<T>(bool optional, ILogger logger) : SignalChannel
{
    private readonly List<Subscription> _subscriptions = [];
    private int _running;
    private bool _unheardReported = optional;

    public void Add(Delegate key, Action<T> invoke, Lifetime? owner, int place)
    {
        Tidy();
        if (_subscriptions.Exists(subscription => !subscription.IsOver && subscription.Key.Equals(key))) return;
        var after = _subscriptions.FindLastIndex(subscription => subscription.Place <= place);
        _subscriptions.Insert(after + 1, new Subscription(key, invoke, owner, place));
    }

    public void Fire(T signal)
    {
        var count = _subscriptions.Count;
        if (count == 0) ReportUnheard();
        var anyIsOver = false;
        _running++;
        for (var i = 0; i < count; i++)
        {
            var subscription = _subscriptions[i];
            if (subscription.IsOver)
            {
                anyIsOver = true;
                continue;
            }

            try
            {
                subscription.Invoke(signal);
            }
            catch (Exception exception)
            {
                logger.LogError(exception, "{Handler} failed on {Signal}.", Name(subscription.Key), typeof(T).Name);
            }
        }

        _running--;
        if (anyIsOver) Tidy();
    }

    /// <summary>Does nothing during a signal, because <see cref="Fire"/> counts on the indices.</summary>
    private void Tidy()
    {
        if (_running == 0) _subscriptions.RemoveAll(static subscription => subscription.IsOver);
    }

    private static string Name(Delegate handler) => $"{handler.Method.DeclaringType?.Name}.{handler.Method.Name}";

    private void ReportUnheard()
    {
        if (_unheardReported) return;
        _unheardReported = true;
        logger.LogDebug("Nobody listens to {Signal}.", typeof(T).Name);
    }

    private readonly record struct Subscription(Delegate Key, Action<T> Invoke, Lifetime? Owner, int Place)
    {
        public bool IsOver => Owner is { Ended: true };
    }
}
