namespace Quenvell.Game;

/// <summary>Opens or closes the ending.</summary>
public sealed class GameStatementSignal() : WindowSignal(WindowTypeEnum.GameStatementWindow);
