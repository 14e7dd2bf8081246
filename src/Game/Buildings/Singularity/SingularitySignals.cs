namespace Quenvell.Game;

/// <summary>Shows or hides the billboard of the initial singularity.</summary>
public sealed class InitialSingularityBillboardDiegeticActivateSignal
{
    public bool State;
}

/// <summary>Closes the billboard while a black hole grows, and opens it afterwards.</summary>
public sealed class ChangeInitialSingularityBillboardState
{
    public bool State;
}
