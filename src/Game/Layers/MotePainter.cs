/*
 * Draws a fixed set of drifting, flickering sprites that seems endless. Scatter places the motes
 * once, and Draw repeats that pattern around the point where the view meets the ground, so the
 * count stays the same wherever the camera goes.
 */
namespace Quenvell.Game;

/// <summary>Draws the dust of light that hangs over the ground wherever the camera looks.</summary>
public sealed class MotePainter(RenderAssets assets)
{
    private const int Count = 650;
    private const float Span = 300;

    private static readonly Vector3[] Colours = [Light.FromColour(0x46E6FF), Light.FromColour(0xFF4FB0), Light.FromColour(0xFFE08A)];

    private readonly Material _glow = assets.Material("Particles/Glow");
    private readonly Vector4[] _motes = Scatter();

    public void Draw(Frame frame)
    {
        var view = frame.View;
        var centre = new Ray(view.Position, view.Forward).AtHeight(0) ?? view.Position;
        // Wrapped every 3600 seconds, because a large float would lose the precision that smooth
        // sines need.
        var time = (float)(frame.Time % 3600);
        var glows = frame.Instances(_glow, Mesh.Quad);
        for (var i = 0; i < _motes.Length; i++)
        {
            // The fourth component is the mote's own number. It shifts drift and flicker so that
            // motes do not move in step, and it also sets the size.
            var own = _motes[i].W;
            var drift = new Vector3(MathF.Sin(time * 0.3f + own * 40), MathF.Sin(time * 0.5f + own * 60) * 0.5f, MathF.Cos(time * 0.27f + own * 50)) * 2.8f;
            // Moves the mote by whole spans to within 150 of the centre: a place of 10 with the
            // centre at 400 becomes 10 + 1 * 300 = 310. Height is not repeated.
            var place = new Vector3(Around(_motes[i].X, centre.X), _motes[i].Y, Around(_motes[i].Z, centre.Z)) + drift;
            if (!view.Sees(place, 1)) continue;
            // The sine keeps the last factor between 0.09 and 0.9, so a mote dims but does not
            // vanish.
            glows.Add(Instance.Sprite(place, 0.15f + 0.21f * own * own, Colours[i % Colours.Length], 0.9f * (0.55f + 0.45f * MathF.Sin(time * 1.7f + own * 99))));
        }
    }

    /// <summary>The same mote again, but in the stretch around the centre.</summary>
    private static float Around(float place, float centre) => place + MathF.Round((centre - place) / Span) * Span;

    private static Vector4[] Scatter()
    {
        var random = new SeededRandom(5);
        var motes = new Vector4[Count];
        for (var i = 0; i < Count; i++)
        {
            motes[i] = new Vector4(random.Part() * Span, random.Part() * 15, random.Part() * Span, random.Part());
        }

        return motes;
    }
}
