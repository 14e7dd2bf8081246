namespace Quenvell.Game;

/// <summary>Draws a curtain of light around the sector, which appears when the player comes near.</summary>
public sealed class SpaceEdgePainter(RenderAssets assets, PlayableAreaManager area)
{
    // Relative to the distance of the camera.
    private const float Height = 0.34f;
    private const float PieceLength = 0.05f;
    private const float Sight = 1.5f;

    /// <summary>How far the curtain leans away from the player where they would only see its edge, relative to its height.</summary>
    private const float Lean = 0.8f;

    /// <summary>Distance between the curtain and the place where the player must stop.</summary>
    private const float Beyond = 0.05f;

    /// <summary>Width of the rays in world units.</summary>
    private const float Grain = 4200;

    private static readonly Vector3 Teal = Light.FromColour(0x3CF0D0);

    private readonly Material _curtain = assets.Material("Space/Edge");

    public void Draw(Frame frame)
    {
        if (frame.View.FindMiddle() is not { } centre) return;
        var distance = Vector3.Distance(frame.View.Position, centre);
        var radius = area.Reach + Beyond * distance;
        var near = 1 - (radius - centre.Length()) / (Sight * distance);
        if (near <= 0) return;
        var light = new Vector4(Teal, Math.Min(1, 2 * near));
        var bearing = Bearing.Of(centre);
        var step = PieceLength * distance / radius;
        var height = Height * distance;
        var pieces = (int)(Math.Min(Sight / PieceLength, MathF.PI / step));
        for (var i = -pieces; i < pieces; i++)
        {
            var turn = MathF.IEEERemainder(bearing + i * step, MathF.Tau); // The rays keep their places when the player flies on.
            var (from, to) = (At(turn), At(turn + step));
            if (!frame.View.Sees(from, height)) continue;
            var rays = new Vector4(turn * radius / Grain, (turn + step) * radius / Grain, LeanAt(turn), LeanAt(turn + step));
            frame.Add(_curtain, new Instance(new Vector4(from, height), new Vector4(to, step), light, rays));
        }

        float LeanAt(float turn) => Lean * Vector3.Dot(Bearing.At(turn), frame.View.Right);

        Vector3 At(float turn) => Bearing.At(turn) * radius;
    }
}
