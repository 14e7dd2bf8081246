/*
 * Pairs a figure with its group; the default is None and 0.
 */
namespace Quenvell.Data;

public record struct Stat(StatGroupEnum StatGroup, float Value);
