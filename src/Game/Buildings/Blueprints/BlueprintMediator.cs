namespace Quenvell.Game;

/// <summary>What others may ask about blueprints.</summary>
public sealed class BlueprintMediator(Lazy<BlueprintManager> blueprints)
{
    /// <summary>The whole list.</summary>
    public IReadOnlyList<BlueprintSO> GetBlueprints() => blueprints.Value.Blueprints;

    public BlueprintSO? GetBlueprintSO(BlueprintTypeEnum type) => blueprints.Value.GetBlueprintSO(type);

    /// <inheritdoc cref="BlueprintManager.FindRecipe"/>
    public BlueprintSO? FindRecipe(ResourceTypeEnum product) => blueprints.Value.FindRecipe(product);

    /// <summary>Those that the player has.</summary>
    public IEnumerable<BlueprintSO> GetAllUnlockedBlueprints() => blueprints.Value.GetAllUnlockedBlueprints();

    /// <summary>Those of them for the collider.</summary>
    public IEnumerable<BlueprintSO> GetUnlockedIsotopeBlueprints() => GetAllUnlockedBlueprints().Where(static blueprint => blueprint.IsIsotope);

    /// <summary>Those of them for the mixer.</summary>
    public IEnumerable<BlueprintSO> GetUnlockedCompoundBlueprints() => GetAllUnlockedBlueprints().Where(static blueprint => !blueprint.IsIsotope);

    /// <inheritdoc cref="BlueprintManager.CountFound"/>
    public (int Found, int All) CountFound(bool isIsotope) => blueprints.Value.CountFound(isIsotope);

    public bool IsBlueprintUnlocked(BlueprintTypeEnum type) => blueprints.Value.IsBlueprintUnlocked(type);
}
