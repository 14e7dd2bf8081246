namespace Quenvell.Game;

/// <summary>Draws the ground of the current layer and the glowing dust above it.</summary>
public sealed class LayerGround : DrawnComponent
{
    private SignalBus _signalBus = null!;
    private GameECSViewsManager _views = null!;
    private GroundPainter _ground = null!;
    private GroundLights _lights = null!;
    private MotePainter _motes = null!;
    private GroundWave _wave = null!;
    private NeutrinoPainter _neutrinos = null!;

    /// <summary>The ground is drawn last, when all lamps of this frame are known.</summary>
    public override bool ComesLast => true;

    public void Init(
        SignalBus signalBus, GameECSViewsManager views, GroundPainter ground, GroundLights lights, MotePainter motes, GroundWave wave,
        NeutrinoPainter neutrinos) =>
        (_signalBus, _views, _ground, _lights, _motes, _wave, _neutrinos) = (signalBus, views, ground, lights, motes, wave, neutrinos);

    public override void Draw(Frame frame)
    {
        if (_views.IsInSpace) return;
        _neutrinos.Draw(frame, _lights);
        _ground.Draw(frame, _lights.Take());
        _motes.Draw(frame);
        _wave.Draw(frame);
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<ChangeLayerSignal>(OnLayerChanged, WhileEnabled);
        _ground.Layer = _views.CurrentLayerType;
        base.Enabled();
    }

    private void OnLayerChanged(ChangeLayerSignal signal) => _ground.Layer = signal.CurrentLayerType;
}
