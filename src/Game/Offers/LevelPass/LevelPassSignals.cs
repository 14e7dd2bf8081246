namespace Quenvell.Game;

public sealed class ClaimLevelPassSignal
{
    public int Level;

    public bool Premium;
}
