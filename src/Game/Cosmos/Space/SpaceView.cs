namespace Quenvell.Game;

/// <summary>Shows the sky of the space layer and the sheet of space in its systems, and gives each of its views the light that it needs.</summary>
public sealed class SpaceView : DrawnComponent
{
    /// <summary>In a solar system the sky steps back behind what is near.</summary>
    public const float NearBrightness = 0.55f;

    private const float SecondsToDive = 0.9f;

    private GameECSViewsManager _layers = null!;
    private SpaceMediator _space = null!;
    private Stage _stage = null!;
    private SkyPainter _sky = null!;
    private GravityWellPainter _sheet = null!;
    private float _depth;

    private bool IsInSpace => _layers.CurrentLayerType == LayerTypeEnum.Space;

    public void Init(GameECSViewsManager layers, SpaceMediator space, Stage stage, SkyPainter sky, GravityWellPainter sheet) =>
        (_layers, _space, _stage, _sky, _sheet) = (layers, space, stage, sky, sheet);

    public override void Draw(Frame frame)
    {
        if (!IsInSpace) return;
        _sky.Draw(frame, float.Lerp(1, NearBrightness, _depth));
        if (_depth > 0) _sheet.Draw(frame, _depth);
    }

    protected override void Updated()
    {
        var isNear = IsInSpace && _space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.SolarSystem;
        _depth = Math.Clamp(_depth + (isNear ? 1 : -1) * GameTime.TickSeconds / SecondsToDive, 0, 1);
        if (_stage.Main is { IsAlone: true }) return; // Its picture is its own.
        var look = isNear ? Look.SolarSystem : IsInSpace ? Look.Galaxy : Look.Plasma;
        if (_stage.Look.Bloom != look.Bloom) _stage.Look = look with { Blur = _stage.Look.Blur, Brightness = _stage.Look.Brightness };
    }
}
