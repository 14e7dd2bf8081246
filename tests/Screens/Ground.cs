namespace Quenvell.Screens;

/// <summary>Points of the ground as the camera sees them.</summary>
internal static class Ground
{
    /// <summary>So far to the right of the middle and up from it.</summary>
    public static Vector3 At(float right, float up) => new Vector3(right + up, 0, up - right) * MathF.Sqrt(0.5f);
}
