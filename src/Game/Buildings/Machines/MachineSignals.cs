namespace Quenvell.Game;

/// <summary>A machine has finished its work and delivered the result.</summary>
public sealed record MachineFinishedSignal(StructureTypeEnum Structure, BlueprintSO Blueprint, int Portions);
