namespace Quenvell.Game;

/// <summary>Leads the player to the machines step by step: one finds out how a product is made, another makes the product.</summary>
public sealed class ProductErrands(BlueprintManager blueprints, Machines machines, ResourcesMediator wallet)
{
    /// <summary>
    /// Returns what leads to one of these products: research that the player can pay for, otherwise the work of a machine. While those machines are busy,
    /// returns the errand that waits for them.
    /// </summary>
    public Errand? FindNext(IEnumerable<BlueprintSO> wanted)
    {
        var steps = wanted.Select(recipe => Find(recipe.MainProduct, 1, "the atlas")).Where(static step => step is not null).ToList();
        return steps.Where(CanBegin).OrderBy(step => IsKnown(step!.Value.Resource)).FirstOrDefault() ?? steps.FirstOrDefault() ?? FindWait();
    }

    /// <summary>
    /// Returns the first step towards the product, since its ingredients may have to be researched and made before. Null for a resource without a recipe, and
    /// while the machine is at work or not built yet.
    /// </summary>
    public Errand? Find(ResourceTypeEnum resource, int amount, string forWhom, int stepsBefore = 0)
    {
        if (blueprints.FindRecipe(resource) is not { } recipe) return null;
        var missing = Math.Max(1, amount - int.CreateSaturating(wallet.ReturnResourceValue(resource)));
        var machine = machines.FindFor(recipe, blueprints.IsBlueprintUnlocked(recipe.Type));
        if (!machine.IsBuilt) return null;
        foreach (var part in recipe.Requirements.Keys)
        {
            var cost = machine.CostOf(recipe, missing, part);
            var isMade = wallet.ReturnResourceValue(part) < cost && blueprints.FindRecipe(part) is not null;
            if (isMade && stepsBefore < blueprints.Blueprints.Count) return Find(part, cost, forWhom, stepsBefore + 1);
        }

        return machine.IsFree ? new Errand(MissionTypeEnum.ResourceType, $"{recipe.DisplayName} for {forWhom}", resource, missing) : null;
    }

    /// <summary>Whether the machine for this errand is free and the player has all that it takes.</summary>
    public bool CanBegin(Errand? errand) =>
        errand is { Kind: MissionTypeEnum.ResourceType } step && blueprints.FindRecipe(step.Resource) is { } recipe
        && machines.FindFor(recipe, blueprints.IsBlueprintUnlocked(recipe.Type)).CanPay(recipe, step.Amount);

    private Errand? FindWait() => machines.FindBusy()
        .Where(static busy => busy.Work.IsIsotope || busy.Machine.Structure == StructureTypeEnum.ResearchStationStructure)
        .Select(static busy => (Errand?)new Errand(MissionTypeEnum.ResourceType, Resource: busy.Work.MainProduct)).FirstOrDefault();

    private bool IsKnown(ResourceTypeEnum product) => blueprints.IsBlueprintUnlocked(blueprints.FindRecipe(product)!.Type);
}
