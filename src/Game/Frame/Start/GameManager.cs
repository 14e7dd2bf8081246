namespace Quenvell.Game;

/// <summary>Flags about the whole game: those of this build, those that are saved, and what the input is doing.</summary>
public sealed class GameManager(SaveManager saveManager, GameStatesSO gameStates, GameInputModel input, SignalBus signalBus, Lifetime lifetime)
    : SavableObject(saveManager, SaveFileEnum.Default, SaveKeysEnum.GameManager), IInitializable
{
    [SaveField] private Dictionary<GameManagerSavableFlagKeysEnum, bool> _savableFlags = [];
#pragma warning disable CS0169, IDE0051 // Nothing counts yet, but the number has its place in the save file.
    [SaveField] private int _gameLaunchCount;
#pragma warning restore CS0169, IDE0051

    public GameStatesSO GameStates => gameStates;

    public bool IsInputBlocked => input.IsBlocked;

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

    // A capsule leaves the inventory only to be opened.
    private void OnCapsule(SchrodingerCapsuleOperationSignal signal)
    {
        if (signal.OperationType == CollectionOperationTypeEnum.Remove) SetSavableFlagByKey(GameManagerSavableFlagKeysEnum.WasSchrodingerOpen, true);
    }
}
