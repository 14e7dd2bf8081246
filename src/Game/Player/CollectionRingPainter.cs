namespace Quenvell.Game;

/// <summary>Draws how far a collector reaches, and the beams to what it draws in.</summary>
public sealed class CollectionRingPainter(RenderAssets assets)
{
    private const float LineWidth = 0.2f;
    private const int Dashes = 10;

    private static readonly Vector3 Cyan = Light.FromColour(0x46E6FF);

    private readonly Material _ring = assets.Material("Player/CollectionRing");
    private readonly Material _beam = assets.Material("Player/Beam");

    public void Draw(Frame frame, Vector3 place, float radius) =>
        frame.Add(_ring, Mesh.Quad, Instance.Mark(place + new Vector3(0, 0.2f, 0), radius / 0.955f, Cyan, 1.1f, Dashes, new Vector4(LineWidth, 0, 0, 0)));

    public void DrawBeam(Frame frame, Vector3 from, Vector3 to, Vector3 colour, float strength) =>
        frame.Add(_beam, Mesh.Quad, Instance.Strand(from, to, 0.5f, Cyan, colour, strength));
}
