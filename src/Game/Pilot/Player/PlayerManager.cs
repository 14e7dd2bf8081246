namespace Quenvell.Game;

/// <summary>Knows where the pilot is, and whether the pilot is alive, also after a restart of the game.</summary>
public sealed class PlayerManager(
    SignalBus signalBus, Lifetime lifetime, SubSceneManager subScenes, CameraModel camera, Waits waits, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Player, SaveKeysEnum.PlayerManager), IInitializable
{
    [SaveField] private bool _isPlayerAlive = true;
    private PlayerCharacterMonoModel? _character;

    public bool IsPlayerAlive => _isPlayerAlive;

    /// <summary>The visible object of the pilot, or null.</summary>
    public SceneObject? PlayerTransform => _character is { Object.Destroyed: false } ? _character.Object : null;

    public PlayerCharacterMonoController? PlayerCharacterMonoController => PlayerTransform?.Get<PlayerCharacterMonoController>();

    public Vector3? GetPlayerPosition() => PlayerTransform?.WorldPosition;

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<PlayerSpawnSignal>(OnSpawn, lifetime);
        signalBus.Subscribe<PlayerDeadSignal>(OnDead, lifetime);
        signalBus.Subscribe<PlayerRespawnSignal>(OnRespawn, lifetime);
        signalBus.Subscribe<WormholeAnimationFirstZoomSignal>(OnWormholeZoom, lifetime);
        waits.Start(AskTheDead);
    }

    /// <summary>Opens the window for a return again if the game was closed while the pilot was dead.</summary>
    private async Task AskTheDead()
    {
        await subScenes.WaitForSubSceneToLoad();
        if (!_isPlayerAlive) signalBus.Fire<PlayerRespawnWindowSignal>();
    }

    private void OnSpawn(PlayerSpawnSignal signal) => _character = signal.PlayerCharacterMonoModel;

    private void OnDead() => SetPlayerStatus(false);

    private void OnRespawn() => SetPlayerStatus(true);

    private void SetPlayerStatus(bool isAlive)
    {
        _isPlayerAlive = isAlive;
        SaveFields(forceImmediateWrite: false);
    }

    private void OnWormholeZoom() => camera.InvokeSetCameraPosition(Vector3.Zero, 1, updateTiles: false);
}
