namespace Corvamere.Engine;

/// <summary>
/// Remembers the answers to slow questions, so that all who ask in the same tick share them. A signal reports a change, so each one clears the memory. Between
/// ticks nothing is remembered.
/// </summary>
public sealed class TickMemory<TQuestion, TAnswer>(GameTime time, SignalBus signalBus)
    where TQuestion : notnull
{
    private readonly Dictionary<TQuestion, TAnswer> _answers = [];
    private (long Tick, long Signals) _moment;

    /// <param name="source">Passed to <paramref name="find"/>, so that this needs no closure.</param>
    public TAnswer Find<TSource>(TQuestion question, TSource source, Func<TQuestion, TSource, TAnswer> find)
    {
        if (!time.IsTicking) return find(question, source);
        if (_moment != (time.Tick, signalBus.Moment)) _answers.Clear();
        _moment = (time.Tick, signalBus.Moment);
        if (!_answers.TryGetValue(question, out var answer)) _answers[question] = answer = find(question, source);
        return answer;
    }
}
