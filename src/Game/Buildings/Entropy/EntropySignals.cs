namespace Quenvell.Game;

/// <summary>The player has found one of the six numbers.</summary>
public sealed class ClaimVantorNumberSignal
{
    public VantorNumberEnum VantorNumber;
}

/// <summary>Lets the next number count as found, without a price and a throw, for a developer.</summary>
public sealed class ClaimVantorNumberDebugSignal;

/// <summary>Opens or closes the six numbers.</summary>
public sealed class VantorWindowSignal : WindowSignal;

/// <summary>Opens the six numbers and points at the one that was just found.</summary>
public sealed class OpenVantorWindowAfterClaimedSignal : WindowSignal
{
    /// <summary>The number that comes next.</summary>
    public int VantorNumberEnum;
}
