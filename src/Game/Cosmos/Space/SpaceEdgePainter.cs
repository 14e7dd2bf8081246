namespace Quenvell.Game;

/// <summary>Draws the end of space, a curtain of light that one sees as one comes near.</summary>
public sealed class SpaceEdgePainter(RenderAssets assets, PlayableAreaManager area, Stage stage)
{
    // Parts of the way to the camera, so that it looks the same over a sector and in a system.
    private const float Height = 0.34f;
    private const float PieceLength = 0.09f;
    private const float Sight = 1.5f;

    /// <summary>The player stops before it.</summary>
    private const float Beyond = 0.07f;

    private static readonly Vector3 Teal = Light.FromColour(0x3CF0D0);

    private readonly Material _curtain = assets.Material("Space/Edge");

    public void Draw(Frame frame)
    {
        if (new Ray(frame.View.Position, frame.View.Forward).AtHeight(0) is not { } centre) return;
        var distance = Vector3.Distance(frame.View.Position, centre);
        var radius = area.Reach + Beyond * distance;
        var near = 1 - (radius - centre.Length()) / (Sight * distance);
        if (near <= 0) return;
        stage.Values.Set("_SpaceEdge", radius);
        var (bearing, step) = (MathF.Atan2(centre.Z, centre.X), PieceLength * distance / radius);
        var (height, strength, pieces) = (Height * distance, Math.Min(1, 2 * near), (int)(Sight / PieceLength));
        for (var i = -pieces; i < pieces; i++)
        {
            var (from, to) = (At(radius, bearing + i * step), At(radius, bearing + (i + 1) * step));
            if (frame.View.Sees(from, height))
                frame.Add(_curtain, Mesh.Quad, new Instance(new Vector4(from, height), new Vector4(to, 0), new Vector4(Teal, strength), default));
        }
    }

    private static Vector3 At(float radius, float turn) => new Vector3(MathF.Cos(turn), 0, MathF.Sin(turn)) * radius;
}
