namespace Quenvell.Game;

/// <summary>What the lands of a ground shine on all that is over them. They lie as <c>Lands.glsl</c> says.</summary>
/// <param name="ground">The colours of its lands.</param>
internal sealed class GroundLands(ShaderValues ground)
{
    private static readonly Vector3 Least = new(0.05f);

    private readonly Vector3 _home = Find(ground, "middleColour", "hotColour");
    private readonly Vector3 _calm = Find(ground, "calmMiddle", "calmHot");
    private readonly Vector3 _storm = Find(ground, "stormMiddle", "stormHot");
    private readonly Vector3 _woven = Find(ground, "wovenMiddle", "wovenHot");

    /// <param name="p">A place on the ground, in x and z.</param>
    public Vector3 LightAt(Vector2 p)
    {
        p += 24 * new Vector2(MathF.Sin(p.Y * 0.017f), MathF.Sin(p.X * 0.017f + 1.7f));
        p *= 0.00785f / MathF.Sqrt(1 + p.Length() / 150);
        var (calm, storm, woven) = (MathF.Sin(0.7071f * (p.X - p.Y)), MathF.Sin(0.2588f * p.X + 0.9659f * p.Y), MathF.Sin(-0.9659f * p.X - 0.2588f * p.Y));
        return _home + (_calm - _home) * Share(calm, storm, woven) + (_storm - _home) * Share(storm, woven, calm)
            + (_woven - _home) * Share(woven, calm, storm);
    }

    private static Vector3 Find(ShaderValues ground, string middle, string hot) =>
        Least + ground.Get(middle).AsVector3() * 0.22f + ground.Get(hot).AsVector3() * 0.15f;

    private static float Share(float own, float next, float last) => Step(0.25f, 0.62f, own) * Step(-0.10f, 0.24f, own - Math.Max(next, last));

    private static float Step(float from, float to, float x) => Ease.Smooth.At(Math.Clamp((x - from) / (to - from), 0, 1));
}
