namespace Quenvell.Game;

/// <summary>General flags of the game: those of the build and those that are saved.</summary>
public sealed class GameManager(SaveManager saveManager, GameStatesSO gameStates, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.GameManager), IInitializable
{
    [SaveField] private Dictionary<GameManagerSavableFlagKeysEnum, bool> _savableFlags = [];
#pragma warning disable CS0169, IDE0051 // Unused, but the field belongs to the save file.
    [SaveField] private int _gameLaunchCount;
#pragma warning restore CS0169, IDE0051

    public GameStatesSO GameStates => gameStates;

    public void Initialize()
    {
        LoadFields();
        signalBus.Subscribe<SchrodingerCapsuleOperationSignal>(OnCapsule, lifetime);
    }

    public bool GetSavableFlagByKey(GameManagerSavableFlagKeysEnum key) => _savableFlags.GetValueOrDefault(key);

    public void SetSavableFlagByKey(GameManagerSavableFlagKeysEnum key, bool flagState)
    {
        _savableFlags[key] = flagState;
        SaveFields(forceImmediateWrite: false);
    }

    // A capsule is only removed when the player opens it.
    private void OnCapsule(SchrodingerCapsuleOperationSignal signal)
    {
        if (signal.OperationType == CollectionOperationTypeEnum.Remove) SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.WasSchrodingerOpen, true);
    }
}
