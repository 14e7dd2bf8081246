namespace Quenvell.Game;

/// <summary>Draws a ship piece by piece: a lit cabin, and the trail of its engine.</summary>
public sealed class ShipPainter(RenderAssets assets)
{
    /// <summary>Number of pieces in the trail.</summary>
    public const int Wake = 9;

    /// <summary>Radius of the cabin, relative to the planet, and its least radius, relative to the distance of the camera.</summary>
    private const float Cabin = 0.032f, Least = 0.0010f;

    private static readonly Vector3 Engine = Light.FromColour(0x8CF0FF);
    private static readonly Vector3 Lamp = Light.FromColour(0xFFE9C0);

    /// <summary>A planet would cover lights with the material of other particles.</summary>
    private readonly Material _light = assets.Material("Civilizations/Light");

    /// <param name="piece">0 for the cabin, and up to <see cref="Wake"/> for the trail.</param>
    /// <param name="radius">Radius of the ship's planet, which determines its size.</param>
    /// <param name="strength">From 0 to 1.</param>
    public void Draw(Frame frame, Vector3 place, int piece, float radius, float strength)
    {
        var left = 1 - piece / (Wake + 1f);
        var size = Math.Max(Cabin * radius, Least * Vector3.Distance(place, frame.View.Position));
        var (part, colour, glow) = piece == 0 ? (1, Lamp, 2.6f) : (left, Engine, 1.3f * left * left);
        frame.Add(_light, Instance.Sprite(place, size * part, colour, strength * glow));
    }
}
