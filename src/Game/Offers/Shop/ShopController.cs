namespace Quenvell.UI;

/// <summary>
/// Shows what is free in the shop and when there is more. The shop can be opened at a certain resource. Before it is unlocked, the details of the resource open
/// instead.
/// </summary>
public sealed class ShopController : SceneComponent
{
    private const int ProductsInRow = 4;

    [Content] private readonly ScrollView _content = null!;
    [Content] private readonly ItemList _rows = null!;
    [Content] private readonly ClaimAll _claimAllButton = null!;

    private ShopWindowFreeStuffController _products = null!;
    private LockedFeaturesManager _features = null!;
    private SignalBus _signalBus = null!;

    public void Init(ShopWindowFreeStuffController products, LockedFeaturesManager features, SignalBus signalBus) =>
        (_products, _features, _signalBus) = (products, features, signalBus);

    protected override void Created()
    {
        _signalBus.Subscribe<ShowResourceInShopWindowSignal>(OnShowResource, Object.Lifetime);
        _claimAllButton.Claims = () => FindReady().ConvertAll<Action>(static cell => cell.Claim);
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<ShopWindowFreeResourcesCounterSignal>(Refresh, WhileEnabled);
        Refresh();
        _content.Offscreen = 0;
    }

    private void Refresh()
    {
        _rows.Show<Section, (string Title, ResourceTypeEnum[] Products)>(FindShelves(), (section, shelf) =>
        {
            section.Show(shelf.Title);
            section.Rows.Show<ClaimCell, ResourceTypeEnum>(shelf.Products, Show);
        });
        _claimAllButton.Show(FindReady().Count);
    }

    private List<ClaimCell> FindReady() =>
    [
        .. from shelf in _rows.Rows
        from product in shelf.Get<Section>()!.Rows.Rows
        where _products.IsReady(product.Get<IconTextBox>()!.ResourceType)
        select product.Get<ClaimCell>(),
    ];

    /// <summary>If there are only a few products, all of them are on one shelf.</summary>
    private List<(string Title, ResourceTypeEnum[] Products)> FindShelves()
    {
        var shelves = _products.Shelves.Select(shelf => (shelf.Title, Products: shelf.Products.Where(_products.IsUnlocked).ToArray())).ToList();
        ResourceTypeEnum[] all = [.. shelves.SelectMany(static shelf => shelf.Products)];
        return all.Length > ProductsInRow ? shelves : [(string.Join(", ", shelves.Select(static shelf => shelf.Title)), all)];
    }

    private void Show(ClaimCell cell, ResourceTypeEnum product)
    {
        var isReady = _products.IsReady(product);
        cell.Show($"{product}", product, _products.GetProductValue(product), isReady ? GoalStateEnum.Ready : GoalStateEnum.Open);
        cell.ActionText = "free";
        cell.Claimed = () => _products.Claim(product);
        if (!isReady) cell.Timer.Show(ShopWindowFreeStuffController.TimerOf(product), CompletedActionTypeEnum.FreeShopProduct);
    }

    private void OnShowResource(ShowResourceInShopWindowSignal signal)
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        if (!_features.CheckIfFeatureIsUnlocked(UITypeEnum.ShopButton))
        {
            _signalBus.Fire(new ResourceDetailsWindowSignal { ResourceType = signal.ResourceType });
            return;
        }

        _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.ShopWindow));
        // Star cores are shown beside the tachyons.
        var product = signal.ResourceType == ResourceTypeEnum.StarCore ? ResourceTypeEnum.Tachyon : signal.ResourceType;
        var shelf = FindShelves().FindIndex(shelf => shelf.Products.Contains(product));
        if (shelf > 0) _content.ScrollTo((Widget)_rows.Rows.ElementAt(shelf));
    }
}
