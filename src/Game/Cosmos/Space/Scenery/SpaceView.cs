namespace Quenvell.Game;

/// <summary>Shows the background of the space layer, and sets the light that each of its views needs.</summary>
public sealed class SpaceView : DrawnComponent
{
    private const float SecondsToDive = 0.5f;

    /// <summary>Part of a change of speed that the dust shows after one tick.</summary>
    private const float Inertia = 0.2f;

    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly SpaceScenery _scenery = null!;
    [Service] private readonly Stage _stage = null!;

    private float _depth;
    private Vector3? _eye;
    private Vector3 _velocity;

    public override void Draw(Frame frame)
    {
        if (_views.IsInSpace) _scenery.Draw(frame, _depth, _velocity);
    }

    protected override void Updated()
    {
        var isNear = _views.IsInSpace && _space.IsInSystem;
        _depth = _depth.Toward(isNear ? 1 : 0, GameTime.TickSeconds / SecondsToDive);
        var eye = _stage.Main?.View.Position;
        if (_views.IsInSpace && eye - _eye is { } way) _velocity = Vector3.Lerp(_velocity, way / GameTime.TickSeconds, Inertia);
        _eye = eye;
        if (_stage.Main is { IsAlone: true }) return; // A camera that stands alone sets its own look.
        var look = isNear ? Looks.SolarSystem : _views.IsInSpace ? Looks.Galaxy : Looks.Plasma;
        if (_stage.Look.Bloom != look.Bloom) _stage.Look = look with { Blur = _stage.Look.Blur, Brightness = _stage.Look.Brightness };
    }
}
