namespace Corvamere.Engine;

/// <summary>What waits and tweens belong to: they end when it ends.</summary>
public sealed class Lifetime
{
    public bool Ended { get; private set; }

    public void End() => Ended = true;
}
