namespace Quenvell.Game;

/// <summary>Finds the first step towards a resource that machines make. Their buildings and recipes may have to come first.</summary>
public sealed class MakingAdvice(
    BlueprintMediator blueprints, Machines machines, MachinePlaces places, StructurePlaces structures, StructureSitesSO sites, QuestMediator quests,
    WayToPlace way, CrewAdvice crew)
{
    private const StructureTypeEnum Station = StructureTypeEnum.ResearchStationStructure;

    /// <summary>Returns null for a resource that no machine makes.</summary>
    /// <param name="people">Name of the people that asks for the resource, or empty.</param>
    public SettlingStep? Find(ResourceTypeEnum resource, int missing, string people = "")
    {
        if (blueprints.FindRecipe(resource) is not { } recipe) return null;
        if (places.FindStep(resource, missing) is not var (structure, _))
        {
            var maker = machines.FindFor(recipe, isKnown: true);
            var building = structures.FindBuilding(maker.Structure) is null ? maker : machines[Station];
            return FindSite(building) ?? crew.FindJourney(resource, missing) ?? TellOpening(building);
        }

        var machine = machines[structure];
        if (machine.InProduction is { } current) return new(current.MainProduct == resource ? machine.TellTime() : machine.TellBusy());
        var text = structure == Station ? $"Research {recipe.NameInText} first" : $"Make {recipe.NameInText} in the {machine.Name}";
        return new(text, () => way.Take(machine, resource, missing, people.Length > 0 ? $"Wanted by {people}" : TellUse(resource)));
    }

    /// <summary>Returns the seconds until a machine could have made the resource, or infinity if it can't begin now.</summary>
    public double SecondsToMake(ResourceTypeEnum resource, int missing)
    {
        if (blueprints.FindRecipe(resource) is not { } recipe || !blueprints.IsBlueprintUnlocked(recipe.Type)) return double.PositiveInfinity;
        var machine = machines.FindFor(recipe, isKnown: true);
        return machine.IsFree && machine.CanPay(recipe, missing) ? machine.SecondsFor(recipe, missing) : double.PositiveInfinity;
    }

    /// <summary>If the resource goes into what the player has come for, returns text such as "For calcium-44 · Wanted by Silicon Biofilms".</summary>
    private string TellUse(ResourceTypeEnum resource) =>
        way.Order is { Reason.Length: > 0 } order && blueprints.FindRecipe(order.Resource) is { } use && use.Requirements.ContainsKey(resource)
            ? $"For {use.NameInText} · {order.Reason}"
            : "";

    private SettlingStep? FindSite(BlueprintMachine machine) =>
        structures.FindSite(machine.Structure) is null ? null : new($"Build the {machine.Name} first", () => way.Take(machine.Structure));

    private SettlingStep TellOpening(BlueprintMachine machine) =>
        new($"Comes with the {machine.Name}, after \"{quests.GetMissionTitle(sites.Sites[machine.Structure].OpenedByMission ?? default)}\"");
}
