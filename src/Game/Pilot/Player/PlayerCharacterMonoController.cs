namespace Quenvell.Game;

/// <summary>The visible pilot. The object is destroyed when the pilot dies.</summary>
public sealed class PlayerCharacterMonoController : SceneComponent
{
    [Service] private readonly SpaceMediator _space = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    private PlayerCharacterMonoModel _model = null!;

    public PlayerCharacterMonoMovementController MovementController { get; private set; } = null!;

    /// <summary>Whether the galaxy is shown, where the pilot flies high above the ground.</summary>
    public bool IsInGalaxy { get; private set; }

    protected override void Created()
    {
        IsInGalaxy = _space.IsOverSector; // The pilot may have died in the galaxy and appear there again.
        _model = Object.Get<PlayerCharacterMonoModel>()!;
        MovementController = Object.Get<PlayerCharacterMonoMovementController>()!;
        _signalBus.Subscribe<PlayerDeadSignal>(Object.Destroy, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(OnChangeLayer, Object.Lifetime);
        _signalBus.Subscribe<SpaceSignal>(OnSpace, Object.Lifetime);
        _signalBus.Subscribe<PlayerCharacterVisualizationEnableSignal>(OnVisualizationEnable, Object.Lifetime);
        _signalBus.Fire(new PlayerSpawnSignal(_model));
    }

    private void OnChangeLayer() => IsInGalaxy = false;

    private void OnSpace(SpaceSignal signal) => IsInGalaxy = signal.SpaceViewToShow == SpaceViewTypeEnum.GalaxySector;

    private void OnVisualizationEnable(PlayerCharacterVisualizationEnableSignal signal)
    {
        foreach (var body in _model.DisableAbleBodies) body.Active = signal.IsEnabled;
    }
}
