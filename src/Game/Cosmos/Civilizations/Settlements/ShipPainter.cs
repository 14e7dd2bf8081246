namespace Quenvell.Game;

/// <summary>Draws a ship piece by piece: a lit cabin, and the trail of its engine.</summary>
public sealed class ShipPainter(RenderAssets assets)
{
    /// <summary>Number of pieces in the trail.</summary>
    public const int Wake = 9;

    private static readonly Vector3 Engine = Light.FromColour(0x8CF0FF);
    private static readonly Vector3 Cabin = Light.FromColour(0xFFE9C0);

    /// <summary>A planet would cover lights with the material of other particles.</summary>
    private readonly Material _light = assets.Material("Civilizations/Light");

    /// <param name="piece">0 for the cabin, and up to <see cref="Wake"/> for the trail.</param>
    /// <param name="radius">Radius of the ship's planet, which determines its size.</param>
    /// <param name="strength">From 0 to 1.</param>
    public void Draw(Frame frame, Vector3 place, int piece, float radius, float strength)
    {
        var left = 1 - piece / (Wake + 1f);
        var (size, colour, glow) = piece == 0 ? (0.072f, Cabin, 2.6f) : (0.058f * left, Engine, 1.1f * left * left);
        frame.Add(_light, Instance.Sprite(place, radius * size, colour, strength * glow));
    }
}
