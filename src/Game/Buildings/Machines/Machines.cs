namespace Quenvell.Game;

/// <summary>Finds machines by building, work or product.</summary>
public sealed class Machines(HadronColliderManager collider, MixerManager mixer, ResearchStationManager station)
{
    private readonly List<BlueprintMachine> _all = [collider, mixer, station];

    public BlueprintMachine this[StructureTypeEnum structure] => _all.Find(structure, static (machine, structure) => machine.Structure == structure)!;

    /// <summary>Returns the machines without work. Each comes with work that the player can pay for.</summary>
    /// <param name="rank">Returns how useful a product is. The most useful one is preferred, then the latest work.</param>
    public IEnumerable<(BlueprintMachine Machine, BlueprintSO Work)> FindIdle(Func<ResourceTypeEnum, int>? rank = null)
    {
        foreach (var machine in _all) if (machine.FindWork(rank) is { } work) yield return (machine, work);
    }

    public IEnumerable<(BlueprintMachine Machine, BlueprintSO Work)> FindBusy()
    {
        foreach (var machine in _all) if (machine.InProduction is { } work) yield return (machine, work);
    }

    /// <summary>Returns the machine that is making this product, or null.</summary>
    public BlueprintMachine? FindMaker(ResourceTypeEnum product) =>
        _all.Find(product, static (machine, product) => machine is ProducingMachine && machine.InProduction?.MainProduct == product);

    /// <summary>
    /// Returns the machine for the next step of a recipe: the research station if the recipe is unknown, otherwise the machine that makes the product.
    /// </summary>
    public BlueprintMachine FindFor(BlueprintSO recipe, bool isKnown) => !isKnown ? station : recipe.IsIsotope ? collider : mixer;
}
