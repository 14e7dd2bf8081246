namespace Quenvell.Game;

/// <summary>The player claims one of the six numbers.</summary>
public sealed class ClaimVantorNumberSignal
{
    public VantorNumberEnum VantorNumber;
}

/// <summary>Opens or closes the six numbers.</summary>
public sealed class VantorWindowSignal : WindowSignal;
