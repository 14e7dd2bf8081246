namespace Corvamere.Engine;

/// <summary>Looks at the world from a place; a frame stands between where it was a tick ago and where it is.</summary>
public sealed class Camera
{
    private (Vector3 Position, Quaternion Rotation, float FieldOfView) _before = (Vector3.Zero, Quaternion.Identity, 25);

    public Vector3 Position { get; set; }

    public Quaternion Rotation { get; set; } = Quaternion.Identity;

    /// <summary>From the lower to the upper edge, in degrees.</summary>
    public float FieldOfView { get; set; } = 25;

    /// <summary>Above 0 everything has its true size, and this is the height of the picture.</summary>
    public float FlatHeight { get; set; }

    /// <summary>Cameras with a lower order draw first.</summary>
    public int Order { get; set; }

    /// <summary>Where it draws to; null is the screen.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>The layers it shows, one bit each.</summary>
    public uint LayerMask { get; set; } = uint.MaxValue;

    public bool Enabled { get; set; } = true;

    /// <summary>While it is enabled no other camera draws on the screen: for a scene in the place of the game, which has layers of its own.</summary>
    public bool IsAlone { get; set; }

    internal Vector2 Screen { get; set; } = new(1600, 900);

    /// <summary>What it sees at this tick.</summary>
    public CameraView View => new(Position, Rotation, FieldOfView, FlatHeight, Size);

    private Vector2 Size => Target is null ? Screen : new Vector2(Target.Width, Target.Height);

    /// <summary>Goes where it stands without a way in between.</summary>
    public void Jump() => _before = (Position, Rotation, FieldOfView);

    internal CameraView ViewBetween(float part) => new(
        Vector3.Lerp(_before.Position, Position, part),
        Quaternion.Slerp(_before.Rotation, Rotation, part),
        float.Lerp(_before.FieldOfView, FieldOfView, part),
        FlatHeight,
        Size);
}
