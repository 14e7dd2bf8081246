namespace Quenvell.Game;

/// <summary>The player claims a reward of the level pass.</summary>
public sealed class ClaimLevelPassSignal
{
    public int Level;

    public bool Premium;
}
