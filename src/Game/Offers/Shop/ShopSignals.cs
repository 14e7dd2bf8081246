namespace Quenvell.UI;

/// <summary>Opens the shop where a resource is sold.</summary>
public sealed class ShowResourceInShopWindowSignal
{
    public ResourceTypeEnum ResourceType;
}

/// <summary>Tells whether something free is ready in the shop.</summary>
public sealed class ShopWindowFreeResourcesCounterSignal
{
    public bool Show;
}
