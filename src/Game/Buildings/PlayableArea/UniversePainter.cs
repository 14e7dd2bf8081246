namespace Quenvell.Game;

/// <summary>Draws the playable area from far away while it grows. The picture suits areas of any size.</summary>
public sealed class UniversePainter(RenderAssets assets, GroundPainter ground)
{
    /// <summary>Time after which the border begins to move.</summary>
    public const float SecondsToGrow = 2;

    /// <summary>Radius of the new area in this view.</summary>
    public const float Radius = 1000;

    private const float SecondsToWave = 0.9f, SecondsGrowing = 4.5f;

    /// <summary>Half the size of the ground, in radii of the new area. It fills the picture.</summary>
    private const float Around = 3.5f;

    /// <summary>How long things that have just appeared behind the border are brighter, as a share of the new radius.</summary>
    private const float Young = 0.09f;

    private static readonly Mesh Grid = Mesh.Grid(64, 64);

    private readonly Material _universe = assets.Material("PlayableArea/Universe");
    private readonly Material _light = assets.Material("Particles/Glow");

    /// <param name="former">Former radius of the area, in world units.</param>
    /// <param name="radius">New radius.</param>
    /// <param name="age">Seconds since the picture has appeared.</param>
    /// <param name="lights">Places in the world that shine as soon as they are behind the border, with their colours and sizes.</param>
    public void Draw(Frame frame, float former, float radius, float age, IReadOnlyList<(Vector3 Place, Vector3 Colour, float Size)> lights)
    {
        ground.Colour(_universe);
        frame.IsFilled = true;
        var before = former / radius;
        var part = Math.Clamp((age - SecondsToGrow) / SecondsGrowing, 0, 1);
        var border = float.Lerp(before, 1, Ease.CubicOut.At(part));
        var wave = before * (age - SecondsToWave) / (SecondsToGrow - SecondsToWave);
        var heat = Math.Min(1, part * 12) * (1 - Ease.Smooth.At(part));
        frame.Add(_universe, Grid, new Instance(
            new Vector4(0, 0, 0, Radius * Around), new Vector4(border, before, wave, heat), new Vector4(radius, Radius, 0, 0), default));
        for (var i = 0; i < lights.Count; i++)
        {
            var (place, colour, size) = lights[i];
            var behind = border - place.Length() / radius;
            if (behind < 0) continue;
            var young = heat * MathF.Exp(-behind / Young);
            frame.Add(_light, Instance.Sprite(place * (Radius / radius), size * (1 + young), colour, 1 + 3 * young));
        }
    }
}
