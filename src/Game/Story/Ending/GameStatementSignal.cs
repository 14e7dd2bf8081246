namespace Quenvell.Game;

/// <summary>Opens or closes the last words of the story.</summary>
public sealed class GameStatementSignal : WindowSignal;
