namespace Quenvell.Game;

/// <summary>Draws how far a collector reaches, and the beams to what it draws in.</summary>
public sealed class CollectionRingPainter(RenderAssets assets)
{
    private const float LineWidth = 0.2f;
    private const float BeamHalfWidth = 0.7f;
    private const int Dashes = 24;

    private static readonly Vector3 Cyan = Light.FromColour(0x46E6FF);

    private readonly Material _ring = assets.Material("Player/CollectionRing");
    private readonly Material _beam = assets.Material("Player/Beam");
    private readonly Material _glow = assets.Material("Particles/Glow");

    /// <param name="frame">The picture.</param>
    /// <param name="place">Its middle on the ground.</param>
    /// <param name="radius">How far it reaches.</param>
    /// <param name="light">How brightly it shines.</param>
    /// <param name="warmth">From 0 to 1: how much light has gathered in it.</param>
    public void Draw(Frame frame, Vector3 place, float radius, float light = 1, float warmth = 0)
    {
        var line = new Vector4(LineWidth, warmth, 0, 0);
        frame.Lay(_ring, Instance.Mark(place + new Vector3(0, 0.2f, 0), radius / 0.955f, Cyan, light, Dashes, line));
    }

    /// <summary>The light of something that has just been swallowed; it spreads as it fades.</summary>
    public void DrawGulp(Frame frame, Vector3 place, Vector3 colour, float strength) =>
        frame.Add(_glow, Mesh.Quad, Instance.Sprite(place, 1.1f + 0.9f * (1 - strength), colour, 0.45f * strength));

    public void DrawBeam(Frame frame, Vector3 from, Vector3 to, Vector3 colour, float strength) =>
        frame.Add(_beam, Mesh.Quad, Instance.Strand(from, to, BeamHalfWidth, colour, colour, strength));
}
