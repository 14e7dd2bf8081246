namespace Quenvell.Game;

/// <summary>The player claims an equation.</summary>
public sealed class EquationClaimSignal
{
    public string Id = "";
}

/// <summary>Opens or closes the equations.</summary>
public sealed class EquationWindowSignal : WindowSignal;
