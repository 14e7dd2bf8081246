namespace Corvamere.Engine;

/// <summary>
/// A place in the world from which a sound comes. The sound has its full volume up to <paramref name="MinDistance"/> and is silent from
/// <paramref name="MaxDistance"/>. Height is ignored, since the world is seen from above.
/// </summary>
public readonly record struct AudioPlace(Vector3 Position, float MinDistance = 35, float MaxDistance = 210)
{
    private const float WidestPan = 0.6f;

    internal float Distance(AudioListener listener) => (Position - listener.Position).Flat().Length();

    internal float Volume(AudioListener listener)
    {
        var way = (Distance(listener) - MinDistance) / (MaxDistance - MinDistance);
        var near = 1 - Math.Clamp(way, 0, 1);
        return near * near;
    }

    /// <summary>
    /// The direction on the screen. Near sounds stay close to the middle, so that they don't jump from side to side when the listener passes.
    /// </summary>
    internal float Pan(AudioListener listener) =>
        WidestPan * Vector3.Dot((Position - listener.Position).Flat(), listener.Right) / Math.Max(Distance(listener), MinDistance);
}
