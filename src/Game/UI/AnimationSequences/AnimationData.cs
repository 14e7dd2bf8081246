namespace Quenvell.Data;

/// <summary>An animation sequence to be played, and where.</summary>
public sealed class AnimationData
{
    public AnimationTypeEnum AnimationType;

    /// <summary>Plays the animation of this object instead of a sequence.</summary>
    public SceneObject? ObjectOnScene;

    /// <summary>With the type, the key of the sequence.</summary>
    public string ObjectAddressableGuid = "";

    /// <summary>Whatever the sender wants to hear back at the end.</summary>
    public string ObjectTargetGuid = "";

    public Vector3 SpawnPosition;

    public Quaternion SpawnRotation = Quaternion.Identity;

    public SceneObject? SpawnContainer;

    /// <summary>In seconds.</summary>
    public float DestroyDelay;

    /// <summary>Sends <see cref="SequenceAnimationCompletedSignal"/> at the end.</summary>
    public bool WaitForAnimationComplete;

    public bool IsUIObject;

    public bool DontDestroyOnComplete;

    /// <summary>Keeps the object where it is in the world when it joins its container.</summary>
    public bool WorldPositionStays = true;
}
