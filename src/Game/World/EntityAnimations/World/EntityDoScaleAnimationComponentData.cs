namespace Quenvell.Game.ECS;

/// <summary>Changes an entity's scale over a time in seconds. The start is in game time. Setting the component again restarts the animation.</summary>
public readonly record struct EntityDoScaleAnimationComponentData(
    float FromScale, float ToScale, double ElapsedTimeStart, double Duration, EcsAnimationTypeEnum AnimationType = EcsAnimationTypeEnum.Smooth)
{
    public bool IsOver(double now) => now >= ElapsedTimeStart + Duration;

    public float ScaleAt(double now)
    {
        if (IsOver(now)) return ToScale;
        var part = (float)Math.Clamp((now - ElapsedTimeStart) / Duration, 0, 1);
        return float.Lerp(FromScale, ToScale, AnimationType == EcsAnimationTypeEnum.Smooth ? Ease.Smooth.At(part) : part);
    }
}
