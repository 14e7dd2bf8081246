namespace Quenvell.Game;

/// <summary>The night side of a planet where somebody lives, then all that circles its star.</summary>
internal sealed class HomeShot(
    HomeSystem home, SkyPainter sky, SupernovaRemnantPainter stars, SettledPlanetPainter painter, TrafficPainter traffic, StarPainter light,
    DustDiscPainter disc) : IEndingShot
{
    /// <summary>The planet alone fills the picture for so long.</summary>
    private const float SecondsNear = 7;

    private const float SecondsToLeave = 9;
    private const float FieldOfView = 30;
    private const float NearPitch = 28;
    private const float FarPitch = 30;

    /// <summary>In radii of the planet, then of the outermost way.</summary>
    private const float Near = 11.5f;
    private const float Far = 3.2f;

    /// <summary>So many of its radii the planet is above the middle, where a metropolis on it has room, and the words below.</summary>
    private const float Raised = 0.1f;

    /// <summary>So far beside the line of sight the star stands behind the planet, in radians.</summary>
    private const float Aside = 0.55f;

    private const float LightReach = 900;

    /// <summary>The dust reaches beyond the outermost way by so much.</summary>
    private const float WholeDisc = 1.5f;

    /// <summary>Spreads the other planets without a pattern.</summary>
    private const float GoldenTurn = 2.4f;

    private (StarData Star, IReadOnlyList<PlanetComponentData> Planets)? _system;

    public Look Look => Look.SolarSystem;

    public uint Layers => 0;

    public void Begin() => _system = home.Find();

    public void Aim(Camera camera, CameraRig rig, float seconds)
    {
        camera.FieldOfView = FieldOfView;
        if (_system is not var (star, planets)) return;
        var left = Ease.Smooth.At((seconds - SecondsNear) / SecondsToLeave);
        var (near, far) = (planets[0].PlanetRadius * Near, planets.Max(static planet => planet.OrbitRadius) * Far);
        // Equal steps look equally fast, and the planet leaves the middle only as fast as it shrinks.
        rig.Distance = near * MathF.Pow(far / near, left);
        var whole = star.StarPosition - CameraGround.Ahead * (far * 0.05f);
        var planet = PlaceOf(planets[0], 0, seconds) - new Vector3(0, planets[0].PlanetRadius * Raised, 0);
        rig.Target = Vector3.Lerp(planet, whole, (rig.Distance - near) / (far - near));
        rig.Pitch = float.Lerp(NearPitch, FarPitch, left);
    }

    public void Draw(Frame frame, float seconds)
    {
        sky.Draw(frame, SpaceScenery.NearBrightness);
        if (_system is not var (star, planets)) return;
        frame.LightSolids(star.StarPosition, LightReach, light.LightOf(star.SupernovaRemnantType) * 1.6f);
        disc.Draw(
            frame, star.StarPosition, planets.Max(static planet => planet.OrbitRadius) * WholeDisc,
            light.CoronaOf(star.SupernovaRemnantType, star.StarPosition), 1, planets.Min(static planet => planet.OrbitRadius));
        stars.Draw(frame, star);
        for (var i = planets.Count - 1; i >= 0; i--)
        {
            var place = PlaceOf(planets[i], i, seconds);
            painter.Draw(frame, planets[i], place);
            traffic.Add(planets[i], place);
        }

        traffic.Draw(frame);
    }

    public void End()
    {
    }

    /// <summary>The first planet begins between the camera and its star.</summary>
    private static Vector3 PlaceOf(in PlanetComponentData planet, int number, float seconds)
    {
        var angle = MathF.PI * 1.25f + Aside + number * GoldenTurn + planet.Speed / planet.OrbitRadius * seconds;
        return planet.Centre + new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * planet.OrbitRadius;
    }
}
