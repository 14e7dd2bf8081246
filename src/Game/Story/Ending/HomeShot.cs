namespace Quenvell.Game;

/// <summary>The first shot of the ending: the night side of an inhabited planet, then its whole solar system.</summary>
internal sealed class HomeShot(
    HomeSystem home, SkyPainter sky, SupernovaRemnantPainter stars, SettledPlanetPainter painter, TrafficPainter traffic, StarPainter light,
    DustDiscPainter disc) : EndingShot
{
    /// <summary>Seconds during which the planet alone fills the picture.</summary>
    private const float SecondsNear = 7;

    private const float SecondsToLeave = 9;
    private const float FieldOfView = 30;
    private const float NearPitch = 28;
    private const float FarPitch = 30;

    /// <summary>
    /// Distance of the camera at the start, in radii of the planet. <see cref="Far"/> is the one at the end, in radii of the outermost orbit.
    /// </summary>
    private const float Near = 11.5f;
    private const float Far = 3.2f;

    /// <summary>How far the planet stands above the middle, in radii of the planet. This leaves room for a metropolis on it and for the words below.</summary>
    private const float Raised = 0.1f;

    /// <summary>Angle between the line of sight and the star behind the planet, in radians.</summary>
    private const float Aside = 0.55f;

    private const float LightReach = 900;

    /// <summary>Radius of the dust disc, in radii of the outermost orbit.</summary>
    private const float WholeDisc = 1.5f;

    private (StarData Star, IReadOnlyList<PlanetComponentData> Planets)? _system;

    public override Look Look => Looks.SolarSystem;

    public override uint Layers => 0;

    public override void Begin() => _system = home.Find();

    public override void Aim(Camera camera, CameraRig rig, float seconds)
    {
        camera.FieldOfView = FieldOfView;
        if (_system is not var (star, planets)) return;
        var left = Ease.Smooth.At((seconds - SecondsNear) / SecondsToLeave);
        var near = planets[0].PlanetRadius * Near;
        var far = planets.Max(static planet => planet.OrbitRadius) * Far;
        // Exponential, so that the retreat looks equally fast all the way. The planet leaves the middle only as fast as it shrinks.
        rig.Distance = near * MathF.Pow(far / near, left);
        var whole = star.StarPosition - CameraGround.Ahead * (far * 0.05f);
        var planet = PlaceOf(planets[0], 0, seconds) - new Vector3(0, planets[0].PlanetRadius * Raised, 0);
        rig.Target = Vector3.Lerp(planet, whole, (rig.Distance - near) / (far - near));
        rig.Pitch = float.Lerp(NearPitch, FarPitch, left);
    }

    public override void Draw(Frame frame, float seconds)
    {
        sky.Draw(frame, SpaceScenery.NearBrightness);
        if (_system is not var (star, planets)) return;
        frame.LightSolids(star.StarPosition, LightReach, light.LightOf(star.SupernovaRemnantType, star.StarPosition) * 1.6f);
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

    /// <summary>Position of a planet at this time. The first planet starts between the camera and its star.</summary>
    private static Vector3 PlaceOf(in PlanetComponentData planet, int number, float seconds)
    {
        var angle = MathF.PI * 1.25f + Aside + number * Bearing.GoldenAngle + planet.Speed / planet.OrbitRadius * seconds;
        return planet.Centre + Bearing.At(angle) * planet.OrbitRadius;
    }
}
