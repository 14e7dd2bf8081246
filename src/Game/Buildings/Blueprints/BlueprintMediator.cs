namespace Quenvell.Game;

/// <summary>What others may ask about blueprints.</summary>
public sealed class BlueprintMediator
{
    public Func<IReadOnlyList<BlueprintSO>>? BlueprintsRequested { get; set; }

    public Func<IEnumerable<BlueprintSO>>? AllUnlockedBlueprintsRequested { get; set; }

    public Func<BlueprintTypeEnum, bool>? IsBlueprintUnlockedRequested { get; set; }

    /// <summary>The whole list.</summary>
    public IReadOnlyList<BlueprintSO> GetBlueprints() => BlueprintsRequested?.Invoke() ?? [];

    public BlueprintSO? GetBlueprintSO(BlueprintTypeEnum type) => GetBlueprints().FirstOrDefault(blueprint => blueprint.Type == type);

    /// <summary>Those that the player has.</summary>
    public IEnumerable<BlueprintSO> GetAllUnlockedBlueprints() => AllUnlockedBlueprintsRequested?.Invoke() ?? [];

    public bool IsBlueprintUnlocked(BlueprintTypeEnum type) => IsBlueprintUnlockedRequested?.Invoke(type) ?? false;
}
