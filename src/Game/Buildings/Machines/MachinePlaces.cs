namespace Quenvell.Game;

/// <summary>Where the player gets what missions ask for machines to make.</summary>
public sealed class MachinePlaces(BlueprintManager blueprints, Machines machines, StructurePlaces structures)
{
    /// <summary>Null if no machine makes it, or none that stands.</summary>
    public MissionPlace? FindSource(ResourceTypeEnum resource) => FindStep(resource) is var (machine, _) ? Find(machine) : null;

    /// <summary>
    /// The machine that has to work next for so much of a resource, and what that costs. First the recipe has to be found out, if somebody can do that; where to
    /// get the one with which a machine begins is explained there, so that costs nothing.
    /// </summary>
    public (StructureTypeEnum Machine, Dictionary<ResourceTypeEnum, int> Price)? FindStep(ResourceTypeEnum resource, int amount = 1)
    {
        if (blueprints.FindRecipe(resource) is not { } recipe) return null;
        var maker = recipe.IsIsotope ? StructureTypeEnum.HadronColliderStructure : StructureTypeEnum.MixerStructure;
        if (blueprints.IsBlueprintUnlocked(recipe.Type)) return Find(maker) is null ? null : (maker, machines[maker].CostOf(recipe, amount));
        const StructureTypeEnum station = StructureTypeEnum.ResearchStationStructure;
        if (Find(station) is not null) return (station, machines[station].CostOf(recipe, 1));
        return Find(maker) is not null && recipe.Type is BlueprintTypeEnum.Carbon12 or BlueprintTypeEnum.H2S ? (maker, []) : null;
    }

    private MissionPlace? Find(StructureTypeEnum machine) =>
        structures.FindBuilding(machine) is { } place ? place with { Busy = machines[machine].IsFree ? StructureTypeEnum.None : machine } : null;
}
