namespace Quenvell.Game;

/// <summary>Shows the ground of the layer that the player is on, with the dust of light above it.</summary>
public sealed class LayerGround : DrawnComponent
{
    private SignalBus _signalBus = null!;
    private GameECSViewsManager _views = null!;
    private GroundPainter _ground = null!;
    private GroundLights _lights = null!;
    private MotePainter _motes = null!;
    private GroundWave _wave = null!;
    private NeutrinoPainter _neutrinos = null!;

    /// <summary>By then all lamps are where they shine in this frame.</summary>
    public override bool ComesLast => true;

    public void Init(
        SignalBus signalBus, GameECSViewsManager views, GroundPainter ground, GroundLights lights, MotePainter motes, GroundWave wave,
        NeutrinoPainter neutrinos) =>
        (_signalBus, _views, _ground, _lights, _motes, _wave, _neutrinos) = (signalBus, views, ground, lights, motes, wave, neutrinos);

    public override void Draw(Frame frame)
    {
        if (_views.CurrentLayerType == LayerTypeEnum.Space) return;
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
