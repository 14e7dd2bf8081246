namespace Quenvell.Data;

/// <summary>What works in cycles, wherever the player is. Income is listed by it, in this order.</summary>
public enum ProducerTypeEnum
{
    StarburstRegion = 0,
    Planet = 1,
    Civilization = 2,
}
