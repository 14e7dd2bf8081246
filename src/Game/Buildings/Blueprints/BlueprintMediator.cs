namespace Quenvell.Game;

/// <summary>Answers questions about blueprints for other features.</summary>
public sealed class BlueprintMediator(Lazy<BlueprintManager> blueprints)
{
    public IReadOnlyList<BlueprintSO> GetBlueprints() => blueprints.Value.Blueprints;

    public BlueprintSO? GetBlueprintSO(BlueprintTypeEnum type) => blueprints.Value.GetBlueprintSO(type);

    /// <inheritdoc cref="BlueprintManager.FindRecipe"/>
    public BlueprintSO? FindRecipe(ResourceTypeEnum product) => blueprints.Value.FindRecipe(product);

    public IEnumerable<BlueprintSO> GetAllUnlockedBlueprints() => blueprints.Value.GetAllUnlockedBlueprints();

    /// <summary>Returns the player's recipes for the collider.</summary>
    public IEnumerable<BlueprintSO> GetUnlockedIsotopeBlueprints() => GetAllUnlockedBlueprints().Where(static blueprint => blueprint.IsIsotope);

    /// <summary>Returns the player's recipes for the mixer.</summary>
    public IEnumerable<BlueprintSO> GetUnlockedCompoundBlueprints() => GetAllUnlockedBlueprints().Where(static blueprint => !blueprint.IsIsotope);

    /// <inheritdoc cref="BlueprintManager.CountFound"/>
    public (int Found, int All) CountFound(bool isIsotope) => blueprints.Value.CountFound(isIsotope);

    public bool IsBlueprintUnlocked(BlueprintTypeEnum type) => blueprints.Value.IsBlueprintUnlocked(type);
}
