namespace Quenvell.Game;

/// <summary>Shows the sky of the space layer and the sheet of space in its systems, and gives each of its views the light that it needs.</summary>
public sealed class SpaceView : DrawnComponent
{
    /// <summary>In a solar system the sky steps back behind what is near.</summary>
    public const float NearBrightness = 0.55f;

    private const float SecondsToDive = 0.9f;

    // Dust comes again after so many units.
    private const float SectorStretch = 3000;
    private const float SystemStretch = 1050;

    /// <summary>Part of a change of speed that the dust shows after one tick.</summary>
    private const float Inertia = 0.2f;

    private GameECSViewsManager _layers = null!;
    private SpaceMediator _space = null!;
    private Stage _stage = null!;
    private SkyPainter _sky = null!;
    private FarNovaPainter _novas = null!;
    private GravityWellPainter _sheet = null!;
    private StardustPainter _dust = null!;
    private RegionLights _lights = null!;
    private WaysidePainter _wayside = null!;
    private SpaceEdgePainter _edge = null!;
    private SolarSystemController _systems = null!;
    private SystemSurroundingsPainter _surroundings = null!;
    private float _depth;
    private Vector3? _eye;
    private Vector3 _velocity;

    private bool IsInSpace => _layers.CurrentLayerType == LayerTypeEnum.Space;

    public void Init(
        GameECSViewsManager layers, SpaceMediator space, Stage stage, SkyPainter sky, FarNovaPainter novas, GravityWellPainter sheet, StardustPainter dust,
        RegionLights lights, WaysidePainter wayside, SpaceEdgePainter edge, SolarSystemController systems, SystemSurroundingsPainter surroundings)
    {
        (_layers, _space, _stage, _systems) = (layers, space, stage, systems);
        (_sky, _novas, _sheet, _dust, _lights, _wayside, _edge, _surroundings) = (sky, novas, sheet, dust, lights, wayside, edge, surroundings);
    }

    public override void Draw(Frame frame)
    {
        if (!IsInSpace) return;
        _lights.Update();
        _sky.Draw(frame, float.Lerp(1, NearBrightness, _depth), 1 - _depth);
        _novas.Draw(frame, 1 - 0.4f * _depth);
        if (_depth < 1) _wayside.Draw(frame, _lights, 1 - _depth);
        if (_depth > 0) _sheet.Draw(frame, _depth);
        if (_depth > 0 && _systems.ShownStar is { } star) _surroundings.Draw(frame, star, _depth);
        _edge.DrawOfSector(frame);
        if (_depth < 1) _dust.Draw(frame, SectorStretch, _velocity, 1 - _depth);
        if (_depth > 0) _dust.Draw(frame, SystemStretch, _velocity, _depth);
    }

    protected override void Updated()
    {
        var isNear = IsInSpace && _space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem;
        _depth = Math.Clamp(_depth + (isNear ? 1 : -1) * GameTime.TickSeconds / SecondsToDive, 0, 1);
        var eye = _stage.Main?.View.Position;
        if (IsInSpace && eye - _eye is { } way) _velocity = Vector3.Lerp(_velocity, way / GameTime.TickSeconds, Inertia);
        _eye = eye;
        if (_stage.Main is { IsAlone: true }) return; // Its picture is its own.
        var look = isNear ? Look.SolarSystem : IsInSpace ? Look.Galaxy : Look.Plasma;
        if (_stage.Look.Bloom != look.Bloom) _stage.Look = look with { Blur = _stage.Look.Blur, Brightness = _stage.Look.Brightness };
    }
}
