namespace Quenvell.Game;

public sealed class ShopInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<ShopOfferItemFreeSO>("Shop/ShopOfferItemFreeSO");
        bind.Single<ShopWindowFreeStuffController>();
        bind.Window("Shop/ShopWindow.xml");
        bind.Hud(HudPlaceEnum.Menu, "Shop/ShopButton.xml", order: 55);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ShowResourceInShopWindowSignal>();
        signals.Declare<ShopWindowFreeResourcesCounterSignal>();
    }
}
