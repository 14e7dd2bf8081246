namespace Quenvell.Data;

/// <summary>A state of the player's input and what came with it.</summary>
public readonly record struct InputStateContainer(InputStateEnum State, int AdditionalParameter);
