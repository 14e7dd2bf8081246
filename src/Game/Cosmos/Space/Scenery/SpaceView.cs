namespace Quenvell.Game;

/// <summary>Shows the background of the space layer, and sets the light that each of its views needs.</summary>
public sealed class SpaceView : DrawnComponent
{
    private const float SecondsToDive = 0.5f;

    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly SpaceScenery _scenery = null!;
    [Service] private readonly Stage _stage = null!;

    private float _depth;

    public override void Draw(Frame frame)
    {
        if (_views.IsInSpace) _scenery.Draw(frame, _depth);
    }

    protected override void Updated()
    {
        var isNear = _views.IsInSpace && _space.IsInSystem;
        _depth = _depth.Toward(isNear ? 1 : 0, GameTime.TickSeconds / SecondsToDive);
        if (_stage.Main is { IsAlone: true }) return; // A camera that stands alone sets its own look.
        var look = isNear ? Looks.SolarSystem : _views.IsInSpace ? Looks.Galaxy : Looks.Plasma;
        if (_stage.Look.Bloom != look.Bloom) _stage.Look = look with { Blur = _stage.Look.Blur, Brightness = _stage.Look.Brightness };
    }
}
