namespace Quenvell.Game;

/// <summary>Draws the glowing ground of a layer, which answers to lamps and to what passes over it.</summary>
public sealed class GroundPainter
{
    /// <summary>As many lamps as the ground can show at once.</summary>
    public const int MostLamps = 8;

    private const int Cells = 72;

    private static readonly Mesh Grid = MakeGrid();

    private readonly RenderAssets _assets;
    private readonly Vector4[] _lamps = new Vector4[MostLamps];
    private readonly Vector4[] _colours = new Vector4[MostLamps];

    public GroundPainter(RenderAssets assets)
    {
        _assets = assets;
        Layer = LayerTypeEnum.QGP;
    }

    /// <summary>Only the quantum layers have a ground.</summary>
    public LayerTypeEnum Layer
    {
        get;
        set
        {
            field = value;
            Material = _assets.Material(value == LayerTypeEnum.Atom ? "Layers/Atom" : "Layers/QuarkGluonPlasma");
        }
    }

    /// <summary>What passes over the ground stirs it.</summary>
    public PlasmaWake Wake { get; } = new();

    private Material Material { get; set; } = null!;

    public void Draw(Frame frame, ReadOnlySpan<GroundLamp> lamps)
    {
        for (var i = 0; i < MostLamps; i++)
        {
            _lamps[i] = i < lamps.Length ? new Vector4(lamps[i].Place, lamps[i].Reach) : Vector4.Zero;
            _colours[i] = i < lamps.Length ? new Vector4(lamps[i].Colour, 0) : Vector4.Zero;
        }

        Material.Values.Set("lights", _lamps);
        Material.Values.Set("lightColours", _colours);
        Material.Values.Set("wake", Wake.At(frame.Part));

        // The grid moves by whole cells, so that light does not swim over it.
        var view = frame.View;
        var centre = new Ray(view.Position, view.Forward).AtHeight(0) ?? view.Position;
        var distance = Vector3.Distance(centre, view.Position);
        frame.Haze = new Vector2(1.03f, 1.45f) * distance;
        var size = distance * 0.95f;
        var cell = size * 2 / Cells;
        var place = new Vector4(MathF.Round(centre.X / cell) * cell, 0, MathF.Round(centre.Z / cell) * cell, size);
        frame.Add(Material, Grid, new Instance(place, default, default, default));
    }

    private static Mesh MakeGrid()
    {
        var vertices = new MeshVertex[(Cells + 1) * (Cells + 1)];
        var indices = new List<ushort>();
        for (var y = 0; y <= Cells; y++)
        {
            for (var x = 0; x <= Cells; x++)
            {
                var corner = y * (Cells + 1) + x;
                vertices[corner] = new MeshVertex(new Vector3(x * 2f / Cells - 1, y * 2f / Cells - 1, 0), Vector3.UnitY, default);
                if (x == Cells || y == Cells) continue;
                foreach (var next in (int[])[0, Cells + 1, Cells + 2, 0, Cells + 2, 1]) indices.Add((ushort)(corner + next));
            }
        }

        return new Mesh(vertices, [.. indices]);
    }
}
