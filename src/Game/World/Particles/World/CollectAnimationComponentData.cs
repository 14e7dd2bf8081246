namespace Quenvell.Game.ECS;

/// <summary>A flight to a collector. The entity is gone at its end.</summary>
public struct CollectAnimationComponentData
{
    public Vector3 StartPosition;

    /// <summary>Where the player was when he took it. His field carries it along with him.</summary>
    public Vector3 PlayerAtStart;

    /// <summary>How often it circles the player on its way.</summary>
    public float Rounds;

    /// <summary>Where it ends, unless that is the player.</summary>
    public Vector3 TargetPosition;

    /// <summary>Seconds.</summary>
    public float AnimationDuration;

    /// <summary>In game seconds. Until then it waits at its start.</summary>
    public double AnimationStartTime;

    public bool IsPlayerTarget;

    /// <summary>It was never free, and stands for resources on their way.</summary>
    public bool IsDecoration;

    public CollectAnimationSystemCurveTypeEnum AnimationCurveType;

    public readonly double AnimationDestroyTime => AnimationStartTime + AnimationDuration;

    /// <summary>How much of the way is made, from 0 to 1.</summary>
    public readonly float WayAt(double time)
    {
        var part = (float)Math.Clamp((time - AnimationStartTime) / AnimationDuration, 0, 1);
        return AnimationCurveType == CollectAnimationSystemCurveTypeEnum.SmoothEaseInOut ? Ease.QuadInOut.At(part) : Ease.QuadIn.At(part);
    }
}
