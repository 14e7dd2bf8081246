namespace Quenvell.Game.ECS;

/// <summary>Lets a thing grow or shrink. Given anew, it begins anew.</summary>
/// <param name="FromScale">Its size at the start.</param>
/// <param name="ToScale">Its size in the end.</param>
/// <param name="ElapsedTimeStart">When it begins, in game time.</param>
/// <param name="Duration">Seconds.</param>
/// <param name="AnimationType">How it eases.</param>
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
