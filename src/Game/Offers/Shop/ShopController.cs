namespace Quenvell.UI;

/// <summary>Shows what is free in the shop and when there is more. Before the shop is unlocked, the details of the chosen resource open instead.</summary>
public sealed class ShopController : SceneComponent
{
    [Content] private readonly ItemList _products = null!;
    [Content] private readonly ClaimAll _claimAllButton = null!;

    [Service] private readonly ShopWindowFreeStuffController _shop = null!;
    [Service] private readonly LockedFeaturesManager _features = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<ShowResourceInShopWindowSignal>(OnShowResource, Object.Lifetime);
        _claimAllButton.Claims = () => FindReady().ConvertAll<Action>(static cell => cell.Claim);
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<ShopWindowFreeResourcesCounterSignal>(Refresh, WhileEnabled);
        Refresh();
    }

    private void Refresh()
    {
        _products.Show<ClaimCell, ResourceTypeEnum>([.. _shop.Products], Show);
        _claimAllButton.Show(FindReady().Count);
    }

    private List<ClaimCell> FindReady() =>
        [.. _products.Rows.Where(product => _shop.IsReady(product.Get<IconTextBox>()!.ResourceType)).Select(static product => product.Get<ClaimCell>()!)];

    private void Show(ClaimCell cell, ResourceTypeEnum product)
    {
        var isReady = _shop.IsReady(product);
        cell.Show($"{product}", product, _shop.GetProductValue(product), isReady ? GoalStateEnum.Ready : GoalStateEnum.Open);
        cell.ActionText = "free";
        cell.Claimed = () => _shop.Claim(product);
        if (!isReady) cell.Timer.Show(ShopWindowFreeStuffController.TimerOf(product), CompletedActionTypeEnum.FreeShopProduct);
    }

    private void OnShowResource(ShowResourceInShopWindowSignal signal)
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        if (_features.CheckIfFeatureIsUnlocked(UITypeEnum.ShopButton)) _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.ShopWindow));
        else _signalBus.Fire(new ResourceDetailsWindowSignal { ResourceType = signal.ResourceType });
    }
}
