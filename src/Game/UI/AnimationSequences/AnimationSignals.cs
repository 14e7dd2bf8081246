namespace Quenvell.Game;

/// <summary>Plays an animation sequence.</summary>
public sealed class ObjectAnimationSignal
{
    public required AnimationData AnimationData;
}

/// <summary>Plays several animation sequences.</summary>
public sealed class ObjectsAnimationSignal
{
    public List<AnimationData> AnimationList = [];
}

/// <summary>An animation sequence is over.</summary>
public sealed class SequenceAnimationCompletedSignal
{
    public string ObjectAddressableGUID = "";

    public string ObjectTargetGUID = "";
}
