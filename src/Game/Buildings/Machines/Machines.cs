/*
 * Holds the three machines in one list and finds them by their StructureTypeEnum.
 */
namespace Quenvell.Game;

/// <summary>Finds the machine that a building is.</summary>
public sealed class Machines(HadronColliderManager collider, MixerManager mixer, ResearchStationManager station)
{
    private readonly List<BlueprintMachine> _all = [collider, mixer, station];

    /// <summary>
    /// Ask only for the building of a listed machine, since the ! merely silences the compiler.
    /// </summary>
    public BlueprintMachine this[StructureTypeEnum structure] => _all.Find(structure, static (machine, structure) => machine.Structure == structure)!;
}
