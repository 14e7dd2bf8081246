namespace Corvamere.Engine;

/// <summary>Where the object is, now and one tick ago, so that a frame can stand between the two.</summary>
public partial class SceneObject
{
    private Pose _pose = Pose.Identity;
    private Pose _before = Pose.Identity;
    private long _movedAt = -1;

    /// <summary>The tick in which it came to life.</summary>
    internal long BornAt { get; set; } = -1;

    /// <summary>Below the parent.</summary>
    public Vector3 Position
    {
        get => _pose.Position;
        set => Move(_pose with { Position = value });
    }

    public Quaternion Rotation
    {
        get => _pose.Rotation;
        set => Move(_pose with { Rotation = value });
    }

    /// <summary>The rotation in degrees, applied about z, then x, then y.</summary>
    public Vector3 Turn
    {
        set => Rotation = Turns.FromDegrees(value);
    }

    public Vector3 Scale
    {
        get => _pose.Scale;
        set => Move(_pose with { Scale = value });
    }

    public Pose WorldPose => Parent is null ? _pose : _pose.Within(Parent.WorldPose);

    public Vector3 WorldPosition
    {
        get => WorldPose.Position;
        set => Position = Parent is null ? value : Parent.WorldPose.ToLocal(value);
    }

    /// <summary>Goes there without a way in between, as after a spawn or in a new layer.</summary>
    public void Jump(Vector3 position) => _pose = _before = _pose with { Position = position };

    /// <summary>The pose to draw, when the part of the tick has passed.</summary>
    public Pose DrawnPose(float part)
    {
        var own = DrawnLocalPose(part);
        return Parent is null ? own : own.Within(Parent.DrawnPose(part));
    }

    /// <summary>The same below the parent.</summary>
    protected Pose DrawnLocalPose(float part) => Scenes is not null && _movedAt == Scenes.Tick ? Pose.Mix(_before, _pose, part) : _pose;

    private void Move(in Pose pose)
    {
        var tick = Scenes?.Tick ?? -1;
        if (_movedAt != tick)
        {
            _before = _pose;
            _movedAt = tick;
        }

        _pose = pose;

        // What is new has not come from anywhere.
        if (tick == BornAt) _before = pose;
    }
}
