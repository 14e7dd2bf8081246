namespace Quenvell.Game;

/// <summary>Finds the machine that a building is.</summary>
public sealed class Machines(HadronColliderManager collider, MixerManager mixer, ResearchStationManager station)
{
    private readonly BlueprintMachine[] _all = [collider, mixer, station];

    /// <summary>Those that stand and do nothing, each with work for which the player can pay.</summary>
    public IEnumerable<(BlueprintMachine Machine, BlueprintSO Work)> FindIdle()
    {
        foreach (var machine in _all) if (machine.FindWork() is { } work) yield return (machine, work);
    }

    /// <summary>"Hadron collider and DirizoZud stand idle". Nothing while all work that could.</summary>
    public string TellIdle()
    {
        var names = FindIdle().Select(static idle => idle.Machine.Name).ToList();
        return names.Count switch
        {
            0 => "",
            1 => $"{names[0]} stands idle",
            _ => $"{string.Join(", ", names.SkipLast(1))} and {names[^1]} stand idle",
        };
    }

    public BlueprintMachine this[StructureTypeEnum structure] => Array.Find(_all, machine => machine.Structure == structure)!;
}
