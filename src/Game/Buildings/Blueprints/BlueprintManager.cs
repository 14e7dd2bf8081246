namespace Quenvell.Game;

/// <summary>Provides all blueprints, and stores which of them the player has, in the order in which they got them.</summary>
public sealed class BlueprintManager(BlueprintsSO configuration, SignalBus signalBus, Lifetime lifetime, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Blueprints, SaveKeysEnum.BlueprintManager), IInitializable
{
    [SaveField] private List<BlueprintTypeEnum> _unlockedBlueprints = [];

    public IReadOnlyList<BlueprintSO> Blueprints => configuration.Blueprints;

    public void Initialize()
    {
        LoadFields();

        // These two have no recipe, but capsules may have contained them.
        if (_unlockedBlueprints.RemoveAll(static type => type is BlueprintTypeEnum.None or BlueprintTypeEnum.Thorium232) > 0)
            SaveFields(forceImmediateWrite: true);
        signalBus.Subscribe<BlueprintUnlockSignal>(OnUnlock, lifetime);
    }

    public bool IsBlueprintUnlocked(BlueprintTypeEnum type) => _unlockedBlueprints.Contains(type);

    public IEnumerable<BlueprintSO> GetAllUnlockedBlueprints() => _unlockedBlueprints.Select(GetBlueprintSO).OfType<BlueprintSO>();

    public BlueprintSO? GetBlueprintSO(BlueprintTypeEnum type) =>
        configuration.Blueprints.Find(type, static (blueprint, type) => blueprint.Type == type);

    private void OnUnlock(BlueprintUnlockSignal signal)
    {
        if (GetBlueprintSO(signal.BlueprintTypeEnum) is null || IsBlueprintUnlocked(signal.BlueprintTypeEnum)) return;
        _unlockedBlueprints.Add(signal.BlueprintTypeEnum);
        SaveFields(forceImmediateWrite: true);
    }
}
