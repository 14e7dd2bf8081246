namespace Quenvell.Game;

/// <summary>The player wants to see the achievements.</summary>
public sealed class ShowAchievementsSignal;
