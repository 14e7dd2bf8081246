namespace Corvamere.Engine;

/// <summary>
/// What waits, tweens and subscriptions belong to: they end when it ends. A service that asks the container for one gets its own,
/// which ends with the container.
/// </summary>
public sealed class Lifetime
{
    /// <summary>For what must know at that moment. Others ask whether it has ended.</summary>
    public event Action? Ending;

    public bool Ended { get; private set; }

    /// <summary>Ends with this one, unless somebody ends it earlier.</summary>
    public Lifetime Part()
    {
        var part = new Lifetime();
        if (Ended) part.End();
        Ending += part.End;
        part.Ending += () => Ending -= part.End;
        return part;
    }

    public void End()
    {
        if (Ended) return;
        Ended = true;
        Ending?.Invoke();
    }
}
