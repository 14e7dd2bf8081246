namespace Quenvell.Game;

/// <summary>Draws the ground of the current layer and the glowing dust above it.</summary>
public sealed class LayerGround : DrawnComponent
{
    [Service] private readonly SignalBus _signalBus = null!;
    [Service] private readonly GameECSViewsManager _views = null!;
    [Service] private readonly GroundPainter _ground = null!;
    [Service] private readonly GroundLights _lights = null!;
    [Service] private readonly MotePainter _motes = null!;

    /// <summary>The ground is drawn last, when all lamps of this frame are known.</summary>
    public override bool ComesLast => true;

    public override void Draw(Frame frame)
    {
        if (_views.IsInSpace) return;
        _ground.Draw(frame, _lights.Take());
        _motes.Draw(frame);
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<ChangeLayerSignal>(OnLayerChanged, WhileEnabled);
        _ground.Layer = _views.CurrentLayerType;
        base.Enabled();
    }

    private void OnLayerChanged(ChangeLayerSignal signal) => _ground.Layer = signal.CurrentLayerType;
}
