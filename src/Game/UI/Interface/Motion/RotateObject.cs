namespace Quenvell.UI;

/// <summary>Rotates its object continuously, as decoration.</summary>
public sealed class RotateObject : SceneComponent
{
    private Quaternion _step = Quaternion.Identity;

    /// <summary>Degrees per tick about the object's own axes.</summary>
    public Vector3 Speed
    {
        set => _step = Turns.FromDegrees(value);
    }

    protected override void Updated() => Object.Rotation = Quaternion.Normalize(Object.Rotation * _step);
}
