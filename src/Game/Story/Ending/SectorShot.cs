namespace Quenvell.Game;

/// <summary>The second shot of the ending: the camera leaves the star of the first shot, until the whole sector looks like one galaxy.</summary>
internal sealed class SectorShot(HomeSystem home, GalaxySectorController sector, RegionLights lights, SkyPainter sky, HomeGalaxyPainter galaxy) : EndingShot
{
    /// <summary>The layer in which the sector is drawn.</summary>
    private const int SectorLayer = 25;

    private const float SecondsToLeave = 15.6f;
    private const float Near = 1500;
    private const float Far = 15_500;

    // Pitch and field of view of the camera, in degrees.
    private const float NearPitch = 42;
    private const float FarPitch = 58;
    private const float NearAngle = 30;
    private const float FarAngle = 50;

    /// <summary>Distance of the camera at which the galaxy begins to appear.</summary>
    private const float GalaxyComes = 5000;

    private const float GalaxyLight = 1.8f;

    private Vector3 _home;
    private float _distance;

    /// <summary>How far the galaxy has replaced the view of the sector, from 0 to 1.</summary>
    private float Share => Math.Clamp((_distance - GalaxyComes) / (Far - GalaxyComes), 0, 1);

    public override Look Look => Looks.Galaxy;

    public override uint Layers => 1u << SectorLayer;

    public override void Begin()
    {
        sector.IsLookedBackAt = true;
        _home = home.Find()?.Star.StarPosition ?? Vector3.Zero;
    }

    public override void Aim(Camera camera, CameraRig rig, float seconds)
    {
        var left = Ease.Smooth.At(seconds / SecondsToLeave);
        _distance = rig.Distance = Near * MathF.Pow(Far / Near, left);
        rig.Target = _home * (1 - Share * Share);
        rig.Pitch = float.Lerp(NearPitch, FarPitch, left);
        camera.FieldOfView = float.Lerp(NearAngle, FarAngle, left);
    }

    public override void Draw(Frame frame, float seconds)
    {
        lights.Update();
        var share = Share;
        sky.Draw(frame, shine: 1 - share);
        galaxy.Draw(frame, share, GalaxyLight);
    }

    public override void End() => sector.IsLookedBackAt = false;
}
