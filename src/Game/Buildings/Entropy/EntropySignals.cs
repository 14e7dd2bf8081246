namespace Quenvell.Game;

/// <summary>The player has found one of the six numbers.</summary>
public sealed class ClaimVantorNumberSignal
{
    public VantorNumberEnum VantorNumber;
}

/// <summary>Finds the next number without a price or a throw. Sent by the developer's menu.</summary>
public sealed class ClaimVantorNumberDebugSignal;

/// <summary>Opens or closes the window of the six numbers.</summary>
public sealed class VantorWindowSignal() : WindowSignal(WindowTypeEnum.VantorWindow);

/// <summary>Opens the window of the six numbers and highlights the one that was just found.</summary>
public sealed class OpenVantorWindowAfterClaimedSignal() : WindowSignal(WindowTypeEnum.VantorWindow)
{
    /// <summary>The next number to find, which follows the highlighted one.</summary>
    public int VantorNumberEnum;
}
