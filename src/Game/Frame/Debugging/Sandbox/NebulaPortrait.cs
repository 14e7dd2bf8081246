namespace Quenvell.UI;

/// <summary>Clouds at equal distances along a spiral.</summary>
public sealed class NebulaPortrait : Portrait
{
    private const int Count = 100;
    private const float RadiusGainPerRevolution = 4;
    private const float Gap = 1.6f;

    private Material _cloud = null!;

    public NebulaPortrait() => (Distance, Pitch) = (125, 55);

    public void Init(RenderAssets assets) => _cloud = assets.Material("Particles/Glow");

    public override void Draw(Frame frame)
    {
        for (var i = 0; i < Count; i++)
        {
            var angle = i * Gap / RadiusGainPerRevolution;
            var radius = i * Gap / MathF.Tau;
            var colour = Vector3.Lerp(new Vector3(1.1f, 0.3f, 0.8f), new Vector3(0.1f, 0.5f, 1.2f), (float)i / Count);
            var place = new Vector3(radius * MathF.Cos(angle), 0, radius * MathF.Sin(angle));
            frame.Add(_cloud, Mesh.Quad, Instance.Sprite(place, 0.5f + SeededRandom.PartOf(i), colour * (0.3f + SeededRandom.PartOf(i + Count))));
        }
    }
}
