namespace Quenvell.Game;

/// <summary>The player has chosen a race with their strongest booster from a list. Its button asks them once they are in the plasma.</summary>
public sealed class RaceSignal;
