namespace Quenvell.Data;

/// <summary>A figure about the game.</summary>
public record struct Stat(StatGroupEnum StatGroup, float Value);
