namespace Corvamere.Engine;

/// <summary>The object's pose now and at the previous tick. Frames show a pose between the two.</summary>
public partial class SceneObject
{
    private Pose _pose = Pose.Identity;
    private Pose _before = Pose.Identity;
    private long _movedAt = -1;

    /// <summary>The tick in which the object was created.</summary>
    internal long BornAt { get; set; } = -1;

    /// <summary>Position relative to the parent.</summary>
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

    /// <summary>Moves the object without showing any movement, for example after it was created or has changed to another layer.</summary>
    public void Jump(Vector3 position) => _pose = _before = _pose with { Position = position };

    /// <summary>Returns the pose at this part of the current tick, from 0 to 1.</summary>
    public Pose DrawnPose(float part)
    {
        var own = DrawnLocalPose(part);
        return Parent is null ? own : own.Within(Parent.DrawnPose(part));
    }

    /// <summary>Like <see cref="DrawnPose"/>, but relative to the parent.</summary>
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

        // A new object has no previous pose from which it could have moved.
        if (tick == BornAt) _before = pose;
    }
}
