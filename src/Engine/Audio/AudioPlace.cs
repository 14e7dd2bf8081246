namespace Corvamere.Engine;

/// <summary>Where in the world something sounds: full up to <paramref name="MinDistance"/>, silent from
/// <paramref name="MaxDistance"/>. Height does not count, since the world is seen from above.</summary>
public readonly record struct AudioPlace(Vector3 Position, float MinDistance = 35, float MaxDistance = 210)
{
    private const float WidestPan = 0.6f;

    internal float Distance(AudioListener listener) => Flat(Position - listener.Position).Length();

    internal float Volume(AudioListener listener)
    {
        var way = (Distance(listener) - MinDistance) / (MaxDistance - MinDistance);
        var near = 1 - Math.Clamp(way, 0, 1);
        return near * near;
    }

    /// <summary>The direction on the screen. Close by it narrows, so that nothing leaps from side to side when passed.</summary>
    internal float Pan(AudioListener listener) =>
        WidestPan * Vector3.Dot(Flat(Position - listener.Position), listener.Right) / Math.Max(Distance(listener), MinDistance);

    private static Vector3 Flat(Vector3 way) => way with { Y = 0 };
}
