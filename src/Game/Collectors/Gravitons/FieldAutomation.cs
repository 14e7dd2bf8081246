namespace Quenvell.Game;

/// <summary>Sells what lets a field work without the player: first its graviton, then the cosmic string that brings home what it gathers.</summary>
public sealed class FieldAutomation(
    GravitonManager gravitons, MagneticFieldsManager magneticFields, StructureMediator structures, QuestMediator quests, EconomyMediator economy,
    ResourcesMediator resources, SignalBus signalBus)
{
    private static readonly Dictionary<StructureTypeEnum, MissionIDTypeEnum> Openings = new()
    {
        [StructureTypeEnum.Graviton] = MissionIDTypeEnum.Quest003Mission01,
        [StructureTypeEnum.ConveyorBelt] = MissionIDTypeEnum.Quest006Mission03,
    };

    /// <summary>The missions have led the player there.</summary>
    public bool IsUnlocked(StructureTypeEnum structure) => quests.IsCompleted(Openings[structure]);

    /// <summary>The mission that opens it.</summary>
    public string GetOpening(StructureTypeEnum structure) => quests.GetMissionTitle(Openings[structure]);

    public bool IsBuilt(StructureTypeEnum structure, HotSpotData field) => gravitons.GetGravitonDataByParentGUID(field.OwnerUID) is { } graviton
        && (structure == StructureTypeEnum.Graviton || graviton.ConnectedConveyorUID.Length > 0);

    /// <summary>The farther out the field lies, the more it costs.</summary>
    public Dictionary<ResourceTypeEnum, int> GetPrice(StructureTypeEnum structure, HotSpotData field) =>
        structures.GetStructureBlueprintsSO().Structures.GetValueOrDefault(structure)?.Resources
            .ToDictionary(pair => pair.Key, pair => (int)MathF.Round(economy.GetAutomationScaleValue(pair.Value, field.WorldPosition.Length()))) ?? [];

    /// <summary>Whether nothing but the price is missing.</summary>
    public bool CanBuild(StructureTypeEnum structure, HotSpotData field) => IsUnlocked(structure) && !IsBuilt(structure, field)
        && (structure == StructureTypeEnum.Graviton || IsBuilt(StructureTypeEnum.Graviton, field));

    /// <summary>Charges the price and builds, or does neither. A gluon field gets its first meal with its graviton, so that both work at once.</summary>
    public bool Build(StructureTypeEnum structure, HotSpotData field)
    {
        if (!CanBuild(structure, field) || GetPrice(structure, field) is not { Count: > 0 } price || !resources.TryPay(price)) return false;
        Place(structure, field);
        if (structure == StructureTypeEnum.Graviton) magneticFields.FillUp(field.OwnerUID);
        return true;
    }

    /// <summary>Builds without a price.</summary>
    public void Place(StructureTypeEnum structure, HotSpotData field) => signalBus.Fire(new StructureCreationSignal
    {
        WorldPosition = field.Place,
        StructureGroupType = structure == StructureTypeEnum.Graviton ? StructureGroupTypeEnum.Graviton : StructureGroupTypeEnum.ConveyorBelt,
        StructureType = structure,
        TilePosition = field.TilePosition,
        ParentUID = field.OwnerUID,
    });
}
