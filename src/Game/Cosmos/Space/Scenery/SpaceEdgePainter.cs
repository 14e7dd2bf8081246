namespace Quenvell.Game;

/// <summary>Draws a curtain of light at the edge of space, which appears when the player comes near.</summary>
public sealed class SpaceEdgePainter(RenderAssets assets, PlayableAreaManager area)
{
    // Relative to the distance of the camera, so that the curtain looks the same in a sector and in a solar system.
    private const float Height = 0.34f;
    private const float PieceLength = 0.05f;
    private const float Sight = 1.5f;

    /// <summary>How far the curtain leans away from the player where they would only see its edge, relative to its height.</summary>
    private const float Lean = 0.8f;

    /// <summary>Distance between the curtain and the place where the player must stop.</summary>
    private const float Beyond = 0.05f;

    /// <summary>Width of the rays in world units.</summary>
    private const float SectorGrain = 4200, SystemGrain = 1500;

    private static readonly Vector3 Teal = Light.FromColour(0x3CF0D0);

    private readonly Material _curtain = assets.Material("Space/Edge");

    /// <summary>Returns the radius of the curtain around an area.</summary>
    /// <param name="reach">Radius of the area in which the player can fly.</param>
    public static float RadiusOf(float reach, float cameraDistance) => reach + Beyond * cameraDistance;

    /// <summary>Draws the curtain around the whole sector.</summary>
    public void DrawOfSector(Frame frame) => Draw(frame, default, area.Reach, SectorGrain, new Vector4(Teal, 1));

    /// <param name="star">Centre of the curtain.</param>
    /// <param name="radius">How far the player can fly from the star.</param>
    /// <param name="light">Colour, and strength from 0 to 1.</param>
    public void DrawOfSystem(Frame frame, Vector3 star, float radius, Vector4 light) => Draw(frame, star, radius, SystemGrain, light);

    private void Draw(Frame frame, Vector3 middle, float reach, float grain, Vector4 light)
    {
        if (frame.View.FindMiddle() is not { } centre) return;
        var distance = Vector3.Distance(frame.View.Position, centre);
        var away = centre - middle;
        var radius = RadiusOf(reach, distance);
        var near = 1 - (radius - away.Length()) / (Sight * distance);
        if (near <= 0) return;
        light.W *= Math.Min(1, 2 * near);
        var bearing = Bearing.Of(away);
        var step = PieceLength * distance / radius;
        var height = Height * distance;
        var pieces = (int)(Math.Min(Sight / PieceLength, MathF.PI / step));
        for (var i = -pieces; i < pieces; i++)
        {
            var turn = MathF.IEEERemainder(bearing + i * step, MathF.Tau); // The rays keep their places when the player flies on.
            var (from, to) = (At(turn), At(turn + step));
            if (!frame.View.Sees(from, height)) continue;
            var rays = new Vector4(turn * radius / grain, (turn + step) * radius / grain, LeanAt(turn), LeanAt(turn + step));
            frame.Add(_curtain, new Instance(new Vector4(from, height), new Vector4(to, step), light, rays));
        }

        float LeanAt(float turn) => Lean * Vector3.Dot(Bearing.At(turn), frame.View.Right);

        Vector3 At(float turn) => middle + Bearing.At(turn) * radius;
    }
}
