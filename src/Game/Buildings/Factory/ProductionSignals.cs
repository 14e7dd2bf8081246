namespace Quenvell.Game;

/// <summary>A job of the factory has begun or ended.</summary>
public sealed class ProductionSignal;

/// <summary>Opens how far the factory is.</summary>
public sealed class ProductionProgressContainerWindowSignal : WindowSignal;
