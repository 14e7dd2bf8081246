namespace Quenvell.Utils;

/// <summary>Formulas that several features use.</summary>
public static class MathUtils
{
    private const int LeastParticles = 20;

    /// <summary>Number of particles in a field with this radius.</summary>
    public static int GetParticlesAmountBasedOnRadius(float radius) =>
        (int)MathF.Ceiling(MathF.Max(2 * MathF.Pow(radius / 5, 1.5f), LeastParticles));

    public static int CeilToNearest100(int number) => CeilToNearest(number, 100);

    public static int CeilToNearest10(int number) => CeilToNearest(number, 10);

    private static int CeilToNearest(int number, int step) => int.CreateSaturating(Math.Ceiling((double)number / step) * step);
}
