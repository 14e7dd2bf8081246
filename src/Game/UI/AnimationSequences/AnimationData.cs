namespace Quenvell.Data;

public sealed class AnimationData
{
    public AnimationTypeEnum AnimationType;

    /// <summary>If set, the animation of this object is played instead of a sequence.</summary>
    public SceneObject? ObjectOnScene;

    /// <summary>Together with the type, this is the key of the sequence.</summary>
    public string ObjectAddressableGuid = "";

    /// <summary>Any text that the sender wants to get back in <see cref="SequenceAnimationCompletedSignal"/>.</summary>
    public string ObjectTargetGuid = "";

    public Vector3 SpawnPosition;

    public Quaternion SpawnRotation = Quaternion.Identity;

    public SceneObject? SpawnContainer;

    /// <summary>Seconds until an object is removed after its animation has ended.</summary>
    public float DestroyDelay;

    /// <summary>Whether <see cref="SequenceAnimationCompletedSignal"/> is fired at the end.</summary>
    public bool WaitForAnimationComplete;

    public bool IsUIObject;

    public bool DontDestroyOnComplete;

    /// <summary>Whether the spawn position is a position in the world, and not relative to the container.</summary>
    public bool WorldPositionStays = true;
}
