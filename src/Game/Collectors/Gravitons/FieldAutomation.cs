namespace Quenvell.Game;

/// <summary>Sells the helpers of a field: first a graviton, then a cosmic string that carries its particles home.</summary>
public sealed class FieldAutomation(
    GravitonManager gravitons, StructureMediator structures, QuestMediator quests, EconomyMediator economy,
    ResourcesMediator wallet, SignalBus signalBus)
{
    private static readonly Dictionary<StructureTypeEnum, MissionIDTypeEnum> Openings = new()
    {
        [StructureTypeEnum.Graviton] = MissionIDTypeEnum.Quest003Mission01,
        [StructureTypeEnum.ConveyorBelt] = MissionIDTypeEnum.Quest006Mission03,
    };

    /// <summary>Returns whether the player has completed the mission that unlocks this helper.</summary>
    public bool IsUnlocked(StructureTypeEnum structure) => quests.IsCompleted(Openings[structure]);

    public bool IsBuilt(StructureTypeEnum structure, HotSpotData field) => gravitons.GetGravitonDataByParentGUID(field.OwnerUID) is { } graviton
        && (structure == StructureTypeEnum.Graviton || graviton.HasConveyorBelt);

    /// <summary>The price grows with the distance of the field from the middle of the layer.</summary>
    public Dictionary<ResourceTypeEnum, int> GetPrice(StructureTypeEnum structure, HotSpotData field) =>
        structures.GetStructureBlueprintsSO().Structures.GetValueOrDefault(structure)?.Resources
            .ToDictionary(pair => pair.Key, pair => (int)MathF.Round(economy.GetAutomationScaleValue(pair.Value, field.WorldPosition.Length()))) ?? [];

    /// <summary>Returns whether the helper can be built, apart from its price.</summary>
    public bool CanBuild(StructureTypeEnum structure, HotSpotData field) => IsUnlocked(structure) && !IsBuilt(structure, field)
        && (structure == StructureTypeEnum.Graviton || IsBuilt(StructureTypeEnum.Graviton, field));

    /// <summary>Returns whether the helper can be built and paid for now.</summary>
    public bool CanPay(StructureTypeEnum structure, HotSpotData field) =>
        CanBuild(structure, field) && wallet.CheckIfPlayerHasRequiredResources(GetPrice(structure, field));

    /// <summary>
    /// Returns false and charges nothing if the helper can't be built or paid for.
    /// </summary>
    public bool TryBuild(StructureTypeEnum structure, HotSpotData field)
    {
        if (!CanBuild(structure, field) || GetPrice(structure, field) is not { Count: > 0 } price || !wallet.TryPay(price)) return false;
        Place(structure, field);
        return true;
    }

    /// <summary>Builds the helper without charging for it.</summary>
    public void Place(StructureTypeEnum structure, HotSpotData field) => signalBus.Fire(new StructureCreationSignal
    {
        WorldPosition = field.Place,
        StructureGroupType = structure == StructureTypeEnum.Graviton ? StructureGroupTypeEnum.Graviton : StructureGroupTypeEnum.ConveyorBelt,
        StructureType = structure,
        TilePosition = field.TilePosition,
        ParentUID = field.OwnerUID,
    });
}
