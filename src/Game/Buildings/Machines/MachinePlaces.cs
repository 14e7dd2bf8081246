namespace Quenvell.Game;

/// <summary>Finds the machines that make what missions ask for.</summary>
public sealed class MachinePlaces(BlueprintManager blueprints, Machines machines, StructurePlaces structures)
{
    private const StructureTypeEnum Station = StructureTypeEnum.ResearchStationStructure;

    /// <summary>Returns null if no machine makes the resource, or if that machine isn't built.</summary>
    public MissionPlace? FindSource(ResourceTypeEnum resource) =>
        blueprints.FindRecipe(resource) is { } recipe && FindNext(recipe) is { } machine ? Find(machine) : null;

    /// <summary>Returns the machine that has to work next for this amount of a resource, and the price of its work.</summary>
    public (StructureTypeEnum Machine, Dictionary<ResourceTypeEnum, int> Price)? FindStep(ResourceTypeEnum resource, int amount)
    {
        if (blueprints.FindRecipe(resource) is not { } recipe || FindNext(recipe) is not { } machine) return null;
        if (machine == Station) return (machine, machines[machine].CostOf(recipe, 1));
        return (machine, blueprints.IsBlueprintUnlocked(recipe.Type) ? machines[machine].CostOf(recipe, amount) : []);
    }

    /// <summary>
    /// The recipe must be researched first, if the research station is built. The first recipe of each machine comes from a capsule instead, as the machine's
    /// window explains.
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
