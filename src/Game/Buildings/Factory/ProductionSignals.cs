namespace Quenvell.Game;

/// <summary>Opens the factory.</summary>
public sealed class FactoryWindowSignal : WindowSignal;

/// <summary>Opens what the factory is making.</summary>
public sealed class CurrentProductionWindowSignal : WindowSignal;

/// <summary>Opens how far the factory is.</summary>
public sealed class ProductionProgressContainerWindowSignal : WindowSignal;
