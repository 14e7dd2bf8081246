namespace Quenvell.Game;

/// <summary>Where the player gets what missions ask for machines to make.</summary>
public sealed class MachinePlaces(BlueprintManager blueprints, Machines machines, StructurePlaces structures)
{
    /// <summary>
    /// First the recipe, if somebody can find it out; where to get the one with which a machine begins is explained there. Null if no machine makes it, or none
    /// that stands.
    /// </summary>
    public MissionPlace? FindSource(ResourceTypeEnum resource)
    {
        if (blueprints.FindRecipe(resource) is not { } recipe) return null;
        if (!blueprints.IsBlueprintUnlocked(recipe.Type))
        {
            if (Find(StructureTypeEnum.ResearchStationStructure) is { } station) return station;
            if (recipe.Type is not (BlueprintTypeEnum.Carbon12 or BlueprintTypeEnum.H2S)) return null;
        }

        return Find(recipe.IsIsotope ? StructureTypeEnum.HadronColliderStructure : StructureTypeEnum.MixerStructure);
    }

    private MissionPlace? Find(StructureTypeEnum machine) =>
        structures.FindBuilding(machine) is { } place ? place with { Busy = machines[machine].IsFree ? StructureTypeEnum.None : machine } : null;
}
