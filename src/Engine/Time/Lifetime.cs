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

    public void End()
    {
        if (Ended) return;
        Ended = true;
        Ending?.Invoke();
    }
}
