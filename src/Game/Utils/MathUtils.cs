namespace Quenvell.Utils;

/// <summary>The formulas that several features share.</summary>
public static class MathUtils
{
    private const int LeastParticles = 20;

    /// <summary>How many particles a field of this radius holds.</summary>
    public static int GetParticlesAmountBasedOnRadius(float radius) =>
        (int)MathF.Ceiling(MathF.Max(2 * MathF.Pow(radius / 5, 1.5f), LeastParticles));

    /// <summary>Where a value lies between two others, 0 to 1; outside them it goes beyond.</summary>
    public static float Normalize(float value, float minValue, float maxValue) => (value - minValue) / (maxValue - minValue);

    /// <summary>Carries a value over from the first range to the second.</summary>
    public static float Remap(float value, float from1, float to1, float from2, float to2) =>
        (value - from1) * (to2 - from2) / (to1 - from1) + from2;

    /// <summary>How far the second point lies ahead of the first along a direction, in lengths of the direction.</summary>
    public static float CalculateSignedDistanceAlongVector(Vector3 point1, Vector3 point2, Vector3 vectorDirection) =>
        Vector3.Dot(point2 - point1, vectorDirection);

    /// <summary>A volume between 0 and 1 in decibels.</summary>
    public static float NumberToDecibel(float num) => 20 * MathF.Log10(num);

    public static int CeilToNearest100(int number) => CeilToNearest(number, 100);

    public static int CeilToNearest10(int number) => CeilToNearest(number, 10);

    public static float EaseInQuad(float value) => value * value;

    public static float EaseOutQuad(float value) => 1 - (1 - value) * (1 - value);

    private static int CeilToNearest(int number, int step) => int.CreateSaturating(Math.Ceiling((double)number / step) * step);
}
