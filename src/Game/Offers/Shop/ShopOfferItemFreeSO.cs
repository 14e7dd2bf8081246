namespace Quenvell.Data;

/// <summary>What the shop gives away.</summary>
public sealed class ShopOfferItemFreeSO
{
    /// <summary>How much of each, for a player without a level.</summary>
    public Dictionary<ResourceTypeEnum, int> Resources { get; set; } = [];

    /// <summary>Seconds until there is more of it.</summary>
    public Dictionary<ResourceTypeEnum, double> Timer { get; set; } = [];

    /// <summary>Where it lies, from top to bottom.</summary>
    public List<ShopShelf> Shelves { get; set; } = [];
}

/// <summary>A part of the shop.</summary>
public sealed class ShopShelf
{
    public string Title { get; set; } = "";

    public List<ResourceTypeEnum> Products { get; set; } = [];
}
