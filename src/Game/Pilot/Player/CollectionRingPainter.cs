namespace Quenvell.Game;

/// <summary>Draws the ring in which a collector gathers, and the beams to its particles.</summary>
public sealed class CollectionRingPainter(RenderAssets assets)
{
    private const float LineWidth = 0.2f;
    private const float BeamHalfWidth = 0.7f;
    private const int Dashes = 24;

    private static readonly Vector3 Cyan = Light.FromColour(0x46E6FF);

    private readonly Material _ring = assets.Material("Player/CollectionRing");
    private readonly Material _beam = assets.Material("Player/Beam");
    private readonly Material _glow = assets.Material("Particles/Glow");

    /// <param name="place">Middle on the ground.</param>
    /// <param name="light">Brightness of the whole ring.</param>
    /// <param name="warmth">Additional light of the dashes and of the inner edge, from 0 to 1.</param>
    public void Draw(Frame frame, Vector3 place, float radius, float light = 1, float warmth = 0)
    {
        var line = new Vector4(LineWidth, warmth, 0, 0);
        frame.Lay(_ring, Instance.Mark(place + new Vector3(0, 0.2f, 0), radius / 0.955f, Cyan, light, Dashes, line));
    }

    /// <summary>Draws the light of a particle that has just been collected. It grows while it fades.</summary>
    public void DrawGulp(Frame frame, Vector3 place, Vector3 colour, float strength) =>
        frame.Add(_glow, Instance.Sprite(place, 1.1f + 0.9f * (1 - strength), colour, 0.45f * strength));

    public void DrawBeam(Frame frame, Vector3 from, Vector3 to, Vector3 colour, float strength) =>
        frame.Add(_beam, Instance.Strand(from, to, BeamHalfWidth, colour, colour, strength));
}
