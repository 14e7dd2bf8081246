namespace Quenvell.Game;

/// <summary>A job of the factory has begun or ended.</summary>
public sealed class ProductionSignal;
