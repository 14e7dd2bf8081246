namespace Corvamere.Engine;

/// <summary>
/// Waits, tweens and subscriptions belong to a lifetime and end with it. A service that needs a lifetime in its constructor gets one of its own, which ends
/// with the container.
/// </summary>
public sealed class Lifetime
{
    /// <summary>Raised when the lifetime ends. If the exact moment doesn't matter, check <see cref="Ended"/> instead.</summary>
    public event Action? Ending;

    public bool Ended { get; private set; }

    /// <summary>Creates a lifetime that ends with this one, or earlier.</summary>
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
