namespace Quenvell.Game;

/// <summary>Draws the ring in which the player collects, and the beams to its particles.</summary>
public sealed class CollectionRingPainter(RenderAssets assets)
{
    private const float LineWidth = 0.2f;
    private const float BeamHalfWidth = 0.7f;
    private const int Dashes = 24;

    private static readonly Vector3 Cyan = Light.FromColour(0x46E6FF);

    private readonly Material _ring = assets.Material("Player/CollectionRing");
    private readonly Material _beam = assets.Material("Player/Beam");

    /// <param name="place">The middle on the ground.</param>
    public void Draw(Frame frame, Vector3 place, float radius) =>
        frame.Lay(_ring, Instance.Mark(place + new Vector3(0, 0.2f, 0), radius / 0.955f, Cyan, 1, Dashes, new Vector4(LineWidth, 0, 0, 0)));

    public void DrawBeam(Frame frame, Vector3 from, Vector3 to, Vector3 colour, float strength) =>
        frame.Add(_beam, Instance.Strand(from, to, BeamHalfWidth, colour, colour, strength));
}
