namespace Quenvell.Game;

/// <summary>The player wants to rate the game.</summary>
public sealed class RequestInAppReviewSignal;
