namespace Quenvell.Data;

/// <summary>What the shop gives away.</summary>
public sealed class ShopOfferItemFreeSO
{
    /// <summary>Amount of each product for a player without a level.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];

    /// <summary>Seconds until the product is free again.</summary>
    public Dictionary<ResourceTypeEnum, double> Timer { get; set; } = [];

    /// <summary>The shelves from top to bottom.</summary>
    public List<ShopShelf> Shelves { get; set; } = [];
}

public sealed class ShopShelf
{
    public string Title { get; set; } = "";

    public List<ResourceTypeEnum> Products { get; set; } = [];
}
