namespace Quenvell.Game;

/// <summary>Draws the stars and the gas that stream from one finished region to another. Players can find their way along these streams.</summary>
public sealed class StarStreamPainter(RenderAssets assets)
{
    private const float HalfWidth = 270;
    private const float Depth = -260;

    /// <summary>How far the stream bends away from the straight line.</summary>
    private const float Bow = 620;

    private static readonly Mesh Band = Mesh.Grid(24, 1);

    private readonly Material _stream = assets.Material("StarburstRegions/Stream");

    /// <param name="colour">Colour at the start.</param>
    /// <param name="last">Colour at the end.</param>
    public void Draw(Frame frame, Vector3 start, Vector3 end, Vector3 colour, Vector3 last)
    {
        var (from, way) = (new Vector4(start with { Y = Depth }, HalfWidth), new Vector4(end - start, Bow));
        frame.Add(_stream, Band, new Instance(from, way, new Vector4(colour, 1), new Vector4(last, 0)));
    }
}
