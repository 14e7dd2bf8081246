namespace Quenvell.UI;

/// <summary>Shows what is free in the shop and when there is more. The shop can be opened at the section of a resource.</summary>
public sealed class ShopController : SceneComponent
{
    [Content] private readonly ScrollView _content = null!;
    [Content] private readonly Section _resContainer = null!;
    [Content] private readonly Section _skipitContainer = null!;
    [Content] private readonly Section _tachyonContainer = null!;

    [Service] private readonly ShopWindowFreeStuffController _shop = null!;
    [Service] private readonly SignalBus _signalBus = null!;

    protected override void Created()
    {
        _signalBus.Subscribe<ShowResourceInShopWindowSignal>(OnShowResource, Object.Lifetime);
        _resContainer.Show("Matter");
        _skipitContainer.Show("Skipits");
        _tachyonContainer.Show("Tachyons");
    }

    protected override void Enabled()
    {
        _signalBus.Subscribe<ShopWindowFreeResourcesCounterSignal>(Refresh, WhileEnabled);
        Refresh();
        _content.Offscreen = 0;
    }

    private void Refresh()
    {
        foreach (var section in (Section[])[_resContainer, _skipitContainer, _tachyonContainer])
            section.Rows.Show<ClaimCell, ResourceTypeEnum>([.. _shop.Products.Where(product => SectionOf(product) == section)], Show);
    }

    private Section SectionOf(ResourceTypeEnum resource) => resource switch
    {
        ResourceTypeEnum.Skipits => _skipitContainer,
        ResourceTypeEnum.Tachyon or ResourceTypeEnum.StarCore => _tachyonContainer,
        _ => _resContainer,
    };

    private void Show(ClaimCell cell, ResourceTypeEnum product)
    {
        var isReady = _shop.IsReady(product);
        cell.Show(ResourceTexts.NameOf(product), product, _shop.GetProductValue(product), isReady ? GoalStateEnum.Ready : GoalStateEnum.Open);
        cell.ActionText = "free";
        cell.Claimed = () => _shop.Claim(product);
        if (!isReady) cell.Timer.Show(ShopWindowFreeStuffController.TimerOf(product), CompletedActionTypeEnum.FreeShopProduct);
    }

    private void OnShowResource(ShowResourceInShopWindowSignal signal)
    {
        _signalBus.Fire<CloseAllWindowsSignal>();
        _signalBus.Fire(WindowSignal.Open(WindowTypeEnum.ShopWindow));
        _content.ScrollTo((Widget)SectionOf(signal.ResourceType).Object);
    }
}
