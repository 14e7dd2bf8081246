namespace Quenvell.Game;

/// <summary>Provides all blueprints, and stores which of them the player has, in the order in which they got them.</summary>
public sealed class BlueprintManager(BlueprintsSO configuration, SignalBus signalBus, Lifetime lifetime, SaveManager saveManager)
    : SavableObject(saveManager, SaveFileEnum.Blueprints, SaveKeysEnum.BlueprintManager), IInitializable
{
    private readonly Dictionary<ResourceTypeEnum, BlueprintSO> _recipes =
        configuration.Blueprints.DistinctBy(static blueprint => blueprint.MainProduct).ToDictionary(static blueprint => blueprint.MainProduct);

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

    /// <summary>Returns the blueprint that makes this resource, even if the player doesn't have it yet. Returns null if there is none.</summary>
    public BlueprintSO? FindRecipe(ResourceTypeEnum product) => _recipes.GetValueOrDefault(product);

    /// <summary>Returns how many recipes of the collider (isotopes) or of the mixer the player has, and how many there are.</summary>
    public (int Found, int All) CountFound(bool isIsotope)
    {
        var (found, all) = (0, 0);
        foreach (var recipe in configuration.Blueprints)
        {
            if (recipe.IsIsotope != isIsotope) continue;
            all++;
            if (IsBlueprintUnlocked(recipe.Type)) found++;
        }

        return (found, all);
    }

    private void OnUnlock(BlueprintUnlockSignal signal)
    {
        if (GetBlueprintSO(signal.BlueprintTypeEnum) is null || IsBlueprintUnlocked(signal.BlueprintTypeEnum)) return;
        _unlockedBlueprints.Add(signal.BlueprintTypeEnum);
        SaveFields(forceImmediateWrite: true);
    }
}
