namespace Quenvell.Game;

/// <summary>A star of a cluster. When it has gone out, its object is used for another star.</summary>
public sealed class StarClusterParticle
{
    public bool Active { get; private set; }

    /// <summary>Seconds, or 0 for a star that never goes out.</summary>
    public float Lifetime { get; private set; }

    public bool Mortal => Lifetime > 0;

    public float Elapsed { get; private set; }

    public Vector3 Position { get; private set; }

    public Vector3 Velocity { get; private set; }

    public float InitialSize { get; private set; }

    public void Begin(float lifetime, Vector3 velocity, Vector3 position, float size)
    {
        Active = true;
        Elapsed = 0;
        Lifetime = lifetime;
        Velocity = velocity;
        Position = position;
        InitialSize = size;
    }

    public void Step(float seconds)
    {
        if (!Active) return;
        Position += Velocity * seconds;
        if (!Mortal) return;
        Elapsed += seconds;
        Active = Elapsed <= Lifetime;
    }
}
