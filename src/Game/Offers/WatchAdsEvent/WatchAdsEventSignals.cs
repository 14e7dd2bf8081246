namespace Quenvell.Game;

/// <summary>The last video of the event was paid.</summary>
public sealed class WatchedAllAdsEventSignal;
