namespace Quenvell.Game;

/// <summary>Opens or closes the window of the daily rewards.</summary>
public sealed class DailyRewardsWindowSignal() : WindowSignal(WindowTypeEnum.DailyRewardsWindow);
