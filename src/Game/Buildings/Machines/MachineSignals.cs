namespace Quenvell.Game;

/// <summary>A machine has finished its work and delivered the result.</summary>
/// <param name="Products">What the player got, with the gain of a booster. Research yields no resources.</param>
public sealed record MachineFinishedSignal(StructureTypeEnum Structure, BlueprintSO Blueprint, IReadOnlyDictionary<ResourceTypeEnum, int> Products);
