namespace Quenvell.Game;

/// <summary>The player as he is seen. He is announced when he appears and goes when he dies.</summary>
public sealed class PlayerCharacterMonoController : SceneComponent
{
    private PlayerCharacterMonoModel _model = null!;
    private SpaceMediator _space = null!;
    private SignalBus _signalBus = null!;

    public PlayerCharacterMonoMovementController MovementController { get; private set; } = null!;

    public PlayerCharacterStateTypeEnum CharacterState { get; private set; } = PlayerCharacterStateTypeEnum.FollowPlayerEntity;

    /// <summary>He flies high above the galaxy.</summary>
    public bool IsInGalaxy { get; private set; }

    public void Init(SpaceMediator space, SignalBus signalBus) => (_space, _signalBus) = (space, signalBus);

    protected override void Created()
    {
        IsInGalaxy = _space.GetCurrentSpaceViewType() == SpaceViewTypeEnum.GalaxySector; // He may come back to life there.
        _model = Object.Get<PlayerCharacterMonoModel>()!;
        MovementController = Object.Get<PlayerCharacterMonoMovementController>()!;
        _signalBus.Subscribe<PlayerDeadSignal>(Object.Destroy, Object.Lifetime);
        _signalBus.Subscribe<ChangeLayerSignal>(OnChangeLayer, Object.Lifetime);
        _signalBus.Subscribe<SpaceSignal>(OnSpace, Object.Lifetime);
        _signalBus.Subscribe<PlayerCharacterChangeStateSignal>(OnChangeState, Object.Lifetime);
        _signalBus.Subscribe<PlayerCharacterVisualizationEnableSignal>(OnVisualizationEnable, Object.Lifetime);
        _signalBus.Fire(new PlayerSpawnSignal(_model));
    }

    private void OnChangeLayer() => IsInGalaxy = false;

    private void OnSpace(SpaceSignal signal) => IsInGalaxy = signal.SpaceViewToShow == SpaceViewTypeEnum.GalaxySector;

    private void OnChangeState(PlayerCharacterChangeStateSignal signal) => CharacterState = signal.PlayerCharacterStateTypeEnum;

    private void OnVisualizationEnable(PlayerCharacterVisualizationEnableSignal signal)
    {
        foreach (var body in _model.DisableAbleBodies) body.Active = signal.IsEnabled;
    }
}
