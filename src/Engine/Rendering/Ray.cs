namespace Corvamere.Engine;

/// <summary>A straight line from a point; the direction has length 1.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    /// <summary>Where it meets the level plane at a height, or null when it never does.</summary>
    public Vector3? AtHeight(float height)
    {
        var way = (height - Origin.Y) / Direction.Y;
        return float.IsFinite(way) && way >= 0 ? Origin + Direction * way : null;
    }
}
