namespace Quenvell.Game;

/// <summary>How much of the ground at a place is calm, stormy and woven. The rest is the ordinary ground around the middle.</summary>
internal readonly record struct Land(float Calm, float Stormy, float Woven)
{
    public float Ordinary => 1 - Calm - Stormy - Woven;

    /// <summary>The shader <c>Lands.glsl</c> draws the regions with the same formula.</summary>
    /// <param name="p">X and Z of a place on the ground.</param>
    public static Land At(Vector2 p)
    {
        p += 24 * new Vector2(MathF.Sin(p.Y * 0.017f), MathF.Sin(p.X * 0.017f + 1.7f));
        p *= 0.00785f / MathF.Sqrt(1 + p.Length() / 150);
        var calm = MathF.Sin(0.7071f * (p.X - p.Y));
        var stormy = MathF.Sin(0.2588f * p.X + 0.9659f * p.Y);
        var woven = MathF.Sin(-0.9659f * p.X - 0.2588f * p.Y);
        return new Land(Share(calm, stormy, woven), Share(stormy, woven, calm), Share(woven, calm, stormy));
    }

    private static float Share(float own, float next, float last) => Step(0.25f, 0.62f, own) * Step(-0.10f, 0.24f, own - Math.Max(next, last));

    private static float Step(float from, float to, float x) => Ease.Smooth.At(Math.Clamp((x - from) / (to - from), 0, 1));
}
