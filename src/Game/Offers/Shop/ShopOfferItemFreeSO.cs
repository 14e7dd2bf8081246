namespace Quenvell.Data;

/// <summary>What the shop gives away.</summary>
public sealed class ShopOfferItemFreeSO
{
    /// <summary>Amount of each product for a player without a level, in the order in which the shop shows them.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];

    /// <summary>Seconds until the product is free again.</summary>
    public Dictionary<ResourceTypeEnum, double> Timer { get; set; } = [];
}
