namespace Quenvell.Game;

/// <summary>A job of the factory has begun or ended.</summary>
public sealed class ProductionSignal;

/// <summary>Opens the window of the factory at what the player should make.</summary>
public sealed class FactoryWindowSignal(ProductionOrder order) : WindowSignal(WindowTypeEnum.FactoryWindow)
{
    public readonly ProductionOrder Order = order;
}
