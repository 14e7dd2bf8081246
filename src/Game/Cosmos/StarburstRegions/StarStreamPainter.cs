namespace Quenvell.Game;

/// <summary>Draws the stars and the gas that stream from one finished region to another. Whoever follows them finds his way.</summary>
public sealed class StarStreamPainter(RenderAssets assets)
{
    private const float HalfWidth = 270;
    private const float Depth = -260;

    /// <summary>It leaves the straight way by so much, for there are other things to see.</summary>
    private const float Bow = 620;

    private static readonly Mesh Band = Mesh.Grid(24, 1);

    private readonly Material _stream = assets.Material("StarburstRegions/Stream");

    /// <param name="frame">The picture.</param>
    /// <param name="start">One region.</param>
    /// <param name="end">The other one.</param>
    /// <param name="colour">Its colour at the first.</param>
    /// <param name="last">Its colour at the other.</param>
    public void Draw(Frame frame, Vector3 start, Vector3 end, Vector3 colour, Vector3 last)
    {
        var band = new Instance(new Vector4(start with { Y = Depth }, HalfWidth), new Vector4(end - start, Bow), new Vector4(colour, 0), new Vector4(last, 0));
        frame.Add(_stream, Band, band);
    }
}
