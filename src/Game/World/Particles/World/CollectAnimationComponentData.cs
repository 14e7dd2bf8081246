namespace Quenvell.Game.ECS;

/// <summary>A flight to a collector. The entity is destroyed at its end.</summary>
public struct CollectAnimationComponentData
{
    public Vector3 StartPosition;

    /// <summary>End of the flight, unless the target is the player.</summary>
    public Vector3 TargetPosition;

    /// <summary>Duration in seconds.</summary>
    public float AnimationDuration;

    /// <summary>Start in game seconds. The particle doesn't move before that.</summary>
    public double AnimationStartTime;

    public bool IsPlayerTarget;

    /// <summary>Whether the particle only illustrates a payment or a delivery, and was never free in the world.</summary>
    public bool IsDecoration;

    public CollectAnimationSystemCurveTypeEnum AnimationCurveType;

    public readonly double AnimationDestroyTime => AnimationStartTime + AnimationDuration;

    /// <summary>The completed share of the way, from 0 to 1.</summary>
    public readonly float WayAt(double time)
    {
        var part = (float)Math.Clamp((time - AnimationStartTime) / AnimationDuration, 0, 1);
        return AnimationCurveType == CollectAnimationSystemCurveTypeEnum.SmoothEaseInOut ? Ease.QuadInOut.At(part) : Ease.QuadIn.At(part);
    }
}
