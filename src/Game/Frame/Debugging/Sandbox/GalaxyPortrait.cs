namespace Quenvell.UI;

/// <summary>A galaxy made of thin discs, one above the other.</summary>
public sealed class GalaxyPortrait : Portrait
{
    private const int Shells = 5;
    private const float Thickness = 2;
    private const float Size = 20;

    private static readonly Vector3 Gas = new(0.9f, 0.35f, 1.2f);
    private static readonly Vector4 OuterGas = new(0.15f, 0.5f, 1.3f, 0);

    private Material _gas = null!;
    private Material _core = null!;

    public GalaxyPortrait() => (Distance, Pitch) = (95, 32);

    public void Init(RenderAssets assets)
    {
        _gas = assets.Material("StarburstRegions/Cluster");
        _core = assets.Material("Particles/Glow");
    }

    public override void Draw(Frame frame)
    {
        for (var shell = 1; shell <= Shells; shell++)
        {
            var height = (float)shell / Shells - 0.5f;
            frame.Add(_gas, Mesh.Quad, Instance.Mark(new Vector3(0, -Thickness * height, 0), Size, Gas, 1 - Math.Abs(height), 0.02f * height, OuterGas));
        }

        frame.Add(_core, Mesh.Quad, Instance.Sprite(Vector3.Zero, 2.4f, new Vector3(1.6f, 1.3f, 1)));
    }
}
