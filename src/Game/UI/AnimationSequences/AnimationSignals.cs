/*
 * Carries requests to AnimationManager, singly or as a list, and its answer with two texts from
 * the AnimationData.
 */
namespace Quenvell.Game;

public sealed class ObjectAnimationSignal
{
    public required AnimationData AnimationData;
}

public sealed class ObjectsAnimationSignal
{
    public List<AnimationData> AnimationList = [];
}

public sealed class SequenceAnimationCompletedSignal
{
    public string ObjectAddressableGUID = "";

    public string ObjectTargetGUID = "";
}
