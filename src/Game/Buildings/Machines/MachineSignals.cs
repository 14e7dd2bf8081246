namespace Quenvell.Game;

/// <summary>A machine has handed over what it worked on.</summary>
public sealed record MachineFinishedSignal(StructureTypeEnum Structure, BlueprintSO Blueprint, int Portions);
