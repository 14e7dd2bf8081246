namespace Quenvell.Game;

/// <summary>Where the player gets what missions ask for machines to make.</summary>
public sealed class MachinePlaces(BlueprintManager blueprints, Machines machines, StructurePlaces structures)
{
    private const StructureTypeEnum Station = StructureTypeEnum.ResearchStationStructure;

    /// <summary>Null if no machine makes it, or none that stands.</summary>
    public MissionPlace? FindSource(ResourceTypeEnum resource) =>
        blueprints.FindRecipe(resource) is { } recipe && FindNext(recipe) is { } machine ? Find(machine) : null;

    /// <summary>The machine that has to work next for so much of a resource, and what that costs.</summary>
    public (StructureTypeEnum Machine, Dictionary<ResourceTypeEnum, int> Price)? FindStep(ResourceTypeEnum resource, int amount)
    {
        if (blueprints.FindRecipe(resource) is not { } recipe || FindNext(recipe) is not { } machine) return null;
        if (machine == Station) return (machine, machines[machine].CostOf(recipe, 1));
        return (machine, blueprints.IsBlueprintUnlocked(recipe.Type) ? machines[machine].CostOf(recipe, amount) : []);
    }

    /// <summary>
    /// First the recipe has to be found out, if somebody can do that. Where to get the one with which a machine begins is explained there.
    /// </summary>
    private StructureTypeEnum? FindNext(BlueprintSO recipe)
    {
        var maker = machines.FindFor(recipe, isKnown: true).Structure;
        var isKnown = blueprints.IsBlueprintUnlocked(recipe.Type);
        if (!isKnown && Find(Station) is not null) return Station;
        return Find(maker) is not null && (isKnown || recipe.Type is BlueprintTypeEnum.Carbon12 or BlueprintTypeEnum.H2S) ? maker : null;
    }

    private MissionPlace? Find(StructureTypeEnum machine) => structures.FindBuilding(machine) is not { } place ? null
        : machines[machine].IsFree ? place : place.After(machines[machine].Wait);
}
