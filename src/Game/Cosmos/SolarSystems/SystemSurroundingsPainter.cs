namespace Quenvell.Game;

/// <summary>
/// Draws what surrounds a star: dust, a belt of rocks at the edge of the system, and nebulae and a curtain of light beyond it. The star flares up when the
/// player arrives.
/// </summary>
public sealed class SystemSurroundingsPainter(
    RenderAssets assets, SystemEdge edge, SpaceEdgePainter curtain, StarPainter stars, DustDiscPainter disc, NebulaPainter nebulae, RegionLights lights,
    WavePainter waves, RemnantBirth birth)
{
    /// <summary>Approximate radius of the remnants that planets circle.</summary>
    private const float RemnantRadius = 20;

    /// <summary>Strength of the dust around a star that still forms.</summary>
    private const float DustAtBirth = 2.4f;

    private const int Rocks = 260;
    private const float HalfWidthOfBelt = 75;

    private const int Nebulae = 6;
    private const float DepthOfNebulae = -350;

    /// <summary>Radius of the star's rays when the player arrives.</summary>
    private const float FlareRadius = 42;

    // Colours of the rocks.
    private static readonly Vector3 Dark = new(0.30f, 0.24f, 0.26f), Pale = new(0.62f, 0.55f, 0.58f);

    private readonly Material _stone = assets.Material("SolarSystems/Rock");
    private readonly Material _flare = assets.Material("Stars/FarStar");
    private readonly Mesh _rock = assets.Mesh("Space/Rock");

    /// <param name="strength">Rises from 0 to 1 while the player arrives.</param>
    public void Draw(Frame frame, StarData star, float strength)
    {
        var belt = edge.RadiusOf(star);
        DrawNebulae(frame, star.StarPosition, belt, strength);
        DrawBelt(frame, star.StarPosition, belt, strength);
        var light = stars.CoronaOf(star.SupernovaRemnantType == StructureTypeEnum.None ? star.StarType : star.SupernovaRemnantType, star.StarPosition);
        curtain.DrawOfSystem(frame, star.StarPosition, belt, new Vector4(light, strength));
        if (strength < 1) DrawArrival(frame, star.StarPosition, belt, light, strength);
        if (star.CurrentStarState is StarStateEnum.Explosion or StarStateEnum.StarCore) return; // The explosion has blown the dust away.
        disc.Draw(
            frame, star.StarPosition, belt, light, strength * (star.CurrentStarState == StarStateEnum.Build ? DustAtBirth : birth.StageOf(star).Light),
            PlanetUtilsSystem.CalculateOrbitRadius(RemnantRadius, PlanetUtilsSystem.DistanceBetweenPlanets, 0));
    }

    private void DrawArrival(Frame frame, Vector3 star, float belt, Vector3 light, float part)
    {
        waves.Draw(frame, star, 1.2f * belt, light, 1.6f, part);
        frame.Add(_flare, Instance.Sprite(star, FlareRadius, light, 0.9f * MathF.Sin(part * MathF.PI), 0, new Vector4(1.6f, 0, 0, 0)));
    }

    private void DrawNebulae(Frame frame, Vector3 star, float radius, float strength)
    {
        var own = (int)(star.X * 3 + star.Z) * 64;
        var colour = lights.FindNearest(star).Colour;
        for (var i = 0; i < Nebulae; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.4f * SeededRandom.PartOf(own + i)) * MathF.Tau / Nebulae);
            var place = star + new Vector3(cos * radius, DepthOfNebulae, sin * radius);
            nebulae.Draw(frame, own + i * 7, place, 240 + 90 * SeededRandom.PartOf(own + i + 20), colour, 0.25f, 0.6f * strength);
        }
    }

    private void DrawBelt(Frame frame, Vector3 star, float radius, float strength)
    {
        var time = frame.Clock;
        for (var i = 0; i < Rocks; i++)
        {
            var first = SeededRandom.PartOf(i);
            var second = SeededRandom.PartOf(i + 1000);
            var third = SeededRandom.PartOf(i + 2000);
            var aside = (second + third - 1) * HalfWidthOfBelt;
            var (sin, cos) = MathF.SinCos((i + first) * MathF.Tau / Rocks + time * 0.004f);
            var size = (2 + 8 * first * first * first) * strength;
            var at = star + new Vector3(cos * (radius + aside), (third - 0.5f) * 30, sin * (radius + aside));
            if (frame.View.Sees(at, size)) DrawRock(frame, at, size, new Vector3(first, second, third), time);
        }
    }

    /// <param name="size">Approximate radius of the rock.</param>
    /// <param name="own">Three random numbers that give the rock its own shape and rotation.</param>
    /// <param name="time">Seconds that the rock has turned.</param>
    private void DrawRock(Frame frame, Vector3 place, float size, Vector3 own, float time)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(own + new Vector3(0.1f)), time * (0.5f - own.Z) + own.X * 9);
        var shape = Matrix4x4.CreateScale(size * new Vector3(1, 0.7f + 0.3f * own.X, 0.8f + 0.5f * own.Y)) * Matrix4x4.CreateFromQuaternion(turn);
        frame.Add(_stone, _rock, Instance.Model(shape * Matrix4x4.CreateTranslation(place), new Vector4(Vector3.Lerp(Dark, Pale, own.Y * own.Z), 0.02f)));
    }
}
