namespace Quenvell.Data;

public readonly record struct InputStateContainer(InputStateEnum State, int AdditionalParameter);
