namespace Quenvell.Game;

/// <summary>Opens or closes the login rewards.</summary>
public sealed class DailyRewardsWindowSignal : WindowSignal;
