namespace Quenvell.Game;

/// <summary>
/// Draws the box with a town's gift for the player. The box hovers over the roofs during the celebration and then flies away, unless the player opens it.
/// </summary>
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

    /// <summary>Returns the middle of the box and half its width. The width is 0 before the celebration and after the box has gone.</summary>
    /// <param name="planet">Centre of the planet. The town is on top of it.</param>
    /// <param name="seconds">Seconds since the celebration began.</param>
    public static (Vector3 Place, float HalfWidth) Find(Vector3 planet, float radius, float seconds)
    {
        if (seconds is < 0 or >= Seconds) return default;
        var size = radius * HalfWidth * Ease.BackOut.At(Math.Min(1, seconds / SecondsToUnfold)) * Math.Min(1, (Seconds - seconds) / SecondsToGo);
        return (planet + new Vector3(0, radius * (OverPlanet + HalfWidth * RotateAnim.At(seconds).Height), 0), size);
    }

    /// <inheritdoc cref="Find"/>
    public void Draw(Frame frame, Vector3 planet, float radius, float seconds)
    {
        var (place, size) = Find(planet, radius, seconds);
        if (size <= 0) return;
        frame.Add(_glow, Instance.Sprite(place, size * 1.7f, Gold, 0.45f));
        var shape = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(RotateAnim.At(seconds).Turn) * Matrix4x4.CreateTranslation(place);
        frame.Add(_solid, _box, Instance.Model(shape, new Vector4(1, 1, 1, 0.3f)));
    }
}
