namespace Quenvell.Screens;

/// <summary>Calculates points on the ground from the view of the camera.</summary>
internal static class Ground
{
    /// <summary>Returns the point at this distance to the right of the middle and above it.</summary>
    public static Vector3 At(float right, float up) => new Vector3(right + up, 0, up - right) * MathF.Sqrt(0.5f);
}
