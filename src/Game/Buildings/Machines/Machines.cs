namespace Quenvell.Game;

/// <summary>Finds the machine that a building is.</summary>
public sealed class Machines(HadronColliderManager collider, MixerManager mixer, ResearchStationManager station)
{
    private readonly List<BlueprintMachine> _all = [collider, mixer, station];

    public BlueprintMachine this[StructureTypeEnum structure] => _all.Find(structure, static (machine, structure) => machine.Structure == structure)!;

    /// <summary>Those that stand and do nothing, each with work for which the player can pay, if possible for what he wants.</summary>
    public IEnumerable<(BlueprintMachine Machine, BlueprintSO Work)> FindIdle(ResourceTypeEnum wanted = ResourceTypeEnum.None)
    {
        foreach (var machine in _all) if (machine.FindWork(wanted) is { } work) yield return (machine, work);
    }

    /// <summary>Those at work.</summary>
    public IEnumerable<(BlueprintMachine Machine, BlueprintSO Work)> FindBusy()
    {
        foreach (var machine in _all) if (machine.InProduction is { } work) yield return (machine, work);
    }

    /// <summary>The one that makes this now.</summary>
    public BlueprintMachine? FindMaker(ResourceTypeEnum product) =>
        _all.Find(product, static (machine, product) => machine is ProducingMachine && machine.InProduction?.MainProduct == product);

    /// <summary>"Without work: Hadron collider, DirizoZud". Nothing while all work that could.</summary>
    public string TellIdle() =>
        FindIdle().ToList() is { Count: > 0 } idle ? $"Without work: {string.Join(", ", idle.Select(static idle => idle.Machine.Name))}" : "";

    /// <summary>Where work on a recipe goes on: it is found out first, then made.</summary>
    public BlueprintMachine FindFor(BlueprintSO recipe, bool isKnown) => !isKnown ? station : recipe.IsIsotope ? collider : mixer;
}
