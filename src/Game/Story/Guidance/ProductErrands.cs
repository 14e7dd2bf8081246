namespace Quenvell.Game;

/// <summary>Leads the player to the machines, step by step: one finds out how a thing is made, another makes it.</summary>
public sealed class ProductErrands(BlueprintManager blueprints, Machines machines, ResourcesMediator wallet)
{
    /// <summary>
    /// What brings the player another recipe: the station if he can pay for one, else the machine that makes what it takes, also while he waits for that.
    /// </summary>
    public Errand? FindResearch(bool isIsotope)
    {
        var steps = blueprints.Blueprints.Where(recipe => recipe.IsIsotope == isIsotope && !blueprints.IsBlueprintUnlocked(recipe.Type))
            .Select(recipe => Find(recipe.MainProduct, 1, "the atlas")).Where(static step => step is not null).ToList();
        return steps.Where(CanBegin).OrderBy(step => IsKnown(step!.Value.Resource)).FirstOrDefault() ?? steps.FirstOrDefault() ?? FindWait();
    }

    /// <summary>
    /// The first step towards it: what it is made of may have to be found out and made before.
    /// Null for what comes in by itself, and while the machine is at work or doesn't stand yet.
    /// </summary>
    public Errand? Find(ResourceTypeEnum resource, int amount, string forWhom, int stepsBefore = 0)
    {
        if (blueprints.FindRecipe(resource) is not { } recipe) return null;
        var missing = Math.Max(1, amount - int.CreateSaturating(wallet.ReturnResourceValue(resource)));
        var machine = machines.FindFor(recipe, blueprints.IsBlueprintUnlocked(recipe.Type));
        foreach (var (part, cost) in machine.CostOf(recipe, missing))
        {
            var isMade = wallet.ReturnResourceValue(part) < cost && blueprints.FindRecipe(part) is not null;
            if (isMade && stepsBefore < blueprints.Blueprints.Count) return Find(part, cost, forWhom, stepsBefore + 1);
        }

        return machine.IsFree ? new Errand(MissionTypeEnum.ResourceType, $"{recipe.DisplayName} for {forWhom}", resource, missing) : null;
    }

    /// <summary>The machine is free, and the player has all that it takes.</summary>
    public bool CanBegin(Errand? errand) =>
        errand is { Kind: MissionTypeEnum.ResourceType } step && blueprints.FindRecipe(step.Resource) is { } recipe
        && machines.FindFor(recipe, blueprints.IsBlueprintUnlocked(recipe.Type)).CanPay(recipe, step.Amount);

    private Errand? FindWait() => machines.FindBusy()
        .Where(static busy => busy.Work.IsIsotope || busy.Machine.Structure == StructureTypeEnum.ResearchStationStructure)
        .Select(static busy => (Errand?)new Errand(MissionTypeEnum.ResourceType, Resource: busy.Work.MainProduct)).FirstOrDefault();

    private bool IsKnown(ResourceTypeEnum product) => blueprints.IsBlueprintUnlocked(blueprints.FindRecipe(product)!.Type);
}
