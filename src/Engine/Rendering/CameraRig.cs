namespace Corvamere.Engine;

/// <summary>Holds a camera at a distance from a point that it follows, always looking the same way.</summary>
public sealed class CameraRig(Camera camera)
{
    /// <summary>The point in the middle of the picture, which glides after <see cref="Target"/>.</summary>
    public Vector3 Centre { get; private set; }

    public Vector3 Target { get; set; }

    public float Distance { get; set; } = 200;

    /// <summary>Where a zoom on its way will end. Who wants to go a little nearer from here counts from this.</summary>
    public float DistanceGoal { get; set; } = 200;

    /// <summary>Degrees that it looks down.</summary>
    public float Pitch { get; set; } = 52;

    /// <summary>Degrees from the world's z towards its x.</summary>
    public float Yaw { get; set; } = 45;

    /// <summary>Seconds for half the way to the target; 0 stays on it.</summary>
    public float HalfLife { get; set; } = 0.12f;

    /// <summary>Stands on the target at once.</summary>
    public void Jump()
    {
        Centre = Target;
        Place();
        camera.Jump();
    }

    /// <summary>Keeps its pace, but takes so many seconds for half of the way that is left. The fewer, the shorter is that way.</summary>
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
