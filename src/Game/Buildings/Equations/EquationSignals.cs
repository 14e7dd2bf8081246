namespace Quenvell.Game;

/// <summary>The player has solved an equation.</summary>
public sealed class EquationClaimSignal
{
    public string Id = "";
}

/// <summary>Opens or closes the window of the equations.</summary>
public sealed class EquationWindowSignal() : WindowSignal(WindowTypeEnum.EquationWindow);
