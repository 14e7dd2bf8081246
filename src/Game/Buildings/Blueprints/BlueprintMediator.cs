namespace Quenvell.Game;

/// <summary>Answers questions about blueprints for other features.</summary>
public sealed class BlueprintMediator(BlueprintManager blueprints)
{
    public IReadOnlyList<BlueprintSO> GetBlueprints() => blueprints.Blueprints;

    public BlueprintSO? GetBlueprintSO(BlueprintTypeEnum type) => blueprints.GetBlueprintSO(type);

    public IEnumerable<BlueprintSO> GetAllUnlockedBlueprints() => blueprints.GetAllUnlockedBlueprints();

    /// <summary>Returns the player's recipes for the collider.</summary>
    public IEnumerable<BlueprintSO> GetUnlockedIsotopeBlueprints() => GetAllUnlockedBlueprints().Where(static blueprint => blueprint.IsIsotope);

    /// <summary>Returns the player's recipes for the mixer.</summary>
    public IEnumerable<BlueprintSO> GetUnlockedCompoundBlueprints() => GetAllUnlockedBlueprints().Where(static blueprint => !blueprint.IsIsotope);

    public bool IsBlueprintUnlocked(BlueprintTypeEnum type) => blueprints.IsBlueprintUnlocked(type);
}
