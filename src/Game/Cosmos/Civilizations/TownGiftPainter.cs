namespace Quenvell.Game;

/// <summary>Draws the box with a town's gift for the player. The box hovers over the roofs during the celebration and then flies away.</summary>
public sealed class TownGiftPainter(RenderAssets assets)
{
    /// <summary>Seconds until the box is out of sight.</summary>
    private const float Seconds = RotateAnim.FlyAfterSeconds + 2.2f;

    private const float SecondsToUnfold = 0.5f;
    private const float SecondsToGo = 0.6f;

    // Both are in radii of the planet.
    private const float HalfWidth = 0.25f;
    private const float OverPlanet = 1.95f;

    private static readonly Vector3 Gold = Light.FromColour(Palette.Gold);

    private readonly Material _solid = assets.Material("Rendering/Solid");
    private readonly Material _glow = assets.Material("Particles/Glow");
    private readonly Mesh _box = assets.Mesh("Civilizations/Gift");

    /// <param name="planet">Centre of the planet. The town is on top of it.</param>
    /// <param name="seconds">Seconds since the celebration began.</param>
    public void Draw(Frame frame, Vector3 planet, float radius, float seconds)
    {
        if (seconds is < 0 or >= Seconds) return;
        var size = radius * HalfWidth * Ease.BackOut.At(Math.Min(1, seconds / SecondsToUnfold)) * Math.Min(1, (Seconds - seconds) / SecondsToGo);
        var (height, turn) = RotateAnim.At(seconds);
        var place = planet + new Vector3(0, radius * (OverPlanet + HalfWidth * height), 0);
        frame.Add(_glow, Mesh.Quad, Instance.Sprite(place, size * 1.7f, Gold, 0.45f));
        var shape = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(place);
        frame.Add(_solid, _box, Instance.Model(shape, new Vector4(1, 1, 1, 0.3f)));
    }
}
