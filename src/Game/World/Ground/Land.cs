namespace Quenvell.Game;

/// <summary>Finds the regions of the quantum layers. The shader <c>Lands.glsl</c> draws them with the same formula.</summary>
internal static class Lands
{
    /// <param name="p">X and Z of a place on the ground.</param>
    /// <returns>The shares of calm, stormy and woven ground. The rest is the ordinary ground around the middle.</returns>
    public static Vector3 SharesAt(Vector2 p)
    {
        p += 24 * new Vector2(MathF.Sin(p.Y * 0.017f), MathF.Sin(p.X * 0.017f + 1.7f));
        p *= 0.00785f / MathF.Sqrt(1 + p.Length() / 150);
        var calm = MathF.Sin(0.7071f * (p.X - p.Y));
        var storm = MathF.Sin(0.2588f * p.X + 0.9659f * p.Y);
        var woven = MathF.Sin(-0.9659f * p.X - 0.2588f * p.Y);
        return new Vector3(Share(calm, storm, woven), Share(storm, woven, calm), Share(woven, calm, storm));
    }

    private static float Share(float own, float next, float last) => Step(0.25f, 0.62f, own) * Step(-0.10f, 0.24f, own - Math.Max(next, last));

    private static float Step(float from, float to, float x) => Ease.Smooth.At(Math.Clamp((x - from) / (to - from), 0, 1));
}
