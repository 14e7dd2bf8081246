/*
 * Turns the share of time passed into the share of a movement done. At answers both ends before it
 * picks a curve, since ElasticOut's formula gives about 1.0005 at 1. Linear has no case and takes
 * the default.
 */
namespace Corvamere.Engine;

public static class Eases
{
    /// <summary>
    /// With 1.2, BackOut peaks at about 1.053, near part 0.64.
    /// </summary>
    private const float Overshoot = 1.2f;

    /// <summary>Returns the progress of a movement after this share of its time, from 0 to 1. The result starts at exactly 0 and ends at exactly 1.</summary>
    public static float At(this Ease ease, float part) => part <= 0 ? 0 : part >= 1 ? 1 : ease switch
    {
        Ease.QuadOut => 1 - Power(1 - part, 2),
        Ease.QuadIn => part * part,
        Ease.QuadInOut => InOut(part, 2),
        Ease.CubicOut => 1 - Power(1 - part, 3),
        Ease.CubicIn => Power(part, 3),
        Ease.CubicInOut => InOut(part, 3),
        Ease.QuartOut => 1 - Power(1 - part, 4),
        Ease.QuartIn => Power(part, 4),
        Ease.QuintInOut => InOut(part, 5),
        Ease.BackOut => 1 + (Overshoot + 1) * Power(part - 1, 3) + Overshoot * Power(part - 1, 2),
        Ease.ElasticOut => 1 + MathF.Pow(2, -10 * part) * MathF.Sin((part * 10 - 0.75f) * MathF.Tau / 3),
        Ease.Smooth => part * part * (3 - 2 * part),
        _ => part,
    };

    /// <summary>
    /// The second half mirrors the first: with power 2, 0.25 gives 0.125 and 0.75 gives 0.875.
    /// </summary>
    private static float InOut(float part, int power) =>
        part < 0.5f ? Power(part * 2, power) / 2 : 1 - Power(2 - part * 2, power) / 2;

    /// <summary>
    /// Needs a power of at least 1; 0 would return the value itself.
    /// </summary>
    private static float Power(float value, int power)
    {
        var result = value;
        while (--power > 0) result *= value;
        return result;
    }
}
