namespace Quenvell.Game;

/// <summary>Finds the machine that a building is.</summary>
public sealed class Machines(HadronColliderManager collider, MixerManager mixer, ResearchStationManager station)
{
    private readonly BlueprintMachine[] _all = [collider, mixer, station];

    public BlueprintMachine this[StructureTypeEnum structure] => Array.Find(_all, machine => machine.Structure == structure)!;
}
