namespace Quenvell.UI;

/// <summary>Turns its object all the time, for decoration.</summary>
public sealed class RotateObject : SceneComponent
{
    private Quaternion _step = Quaternion.Identity;

    /// <summary>Degrees in each tick about the object's own axes.</summary>
    public Vector3 Speed
    {
        set => _step = Turns.FromDegrees(value);
    }

    protected override void Updated() => Object.Rotation = Quaternion.Normalize(Object.Rotation * _step);
}
