namespace Corvamere.Engine;

/// <summary>Keeps a camera at a distance from a point that it follows. The direction of the view stays the same.</summary>
public sealed class CameraRig(Camera camera)
{
    /// <summary>The point in the middle of the picture. It glides towards <see cref="Target"/>.</summary>
    public Vector3 Centre { get; private set; }

    public Vector3 Target { get; set; }

    public float Distance { get; set; } = 200;

    /// <summary>The distance after the current zoom. Further zooming starts from it.</summary>
    public float DistanceGoal { get; set; } = 200;

    /// <summary>Degrees by which the camera looks down.</summary>
    public float Pitch { get; set; } = 52;

    /// <summary>Direction of the camera in degrees, from the world's z axis towards its x axis.</summary>
    public float Yaw { get; set; } = 45;

    /// <summary>Seconds for half of the way to the target. At 0 the camera is always at the target.</summary>
    public float HalfLife { get; set; } = 0.12f;

    /// <summary>Moves the camera to the target at once.</summary>
    public void Jump()
    {
        Centre = Target;
        Place();
        camera.Jump();
    }

    /// <summary>
    /// Changes the half-life but keeps the current speed, by moving the target. A shorter half-life therefore also shortens the remaining way.
    /// </summary>
    public void GlideOn(float halfLife)
    {
        if (HalfLife > 0) Target = Centre + (Target - Centre) * (halfLife / HalfLife);
        HalfLife = halfLife;
    }

    public void Tick(float seconds)
    {
        var left = HalfLife > 0 ? MathF.Pow(0.5f, seconds / HalfLife) : 0;
        Centre = Vector3.Lerp(Target, Centre, left);
        Place();
    }

    private void Place()
    {
        camera.Rotation = Turns.FromDegrees(new Vector3(Pitch, Yaw, 0));
        camera.Position = Centre - Vector3.Transform(Vector3.UnitZ, camera.Rotation) * Distance;
    }
}
