namespace Quenvell.Game;

public sealed class ShopInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ShowResourceInShopWindowSignal>();
        signals.Declare<ShopWindowFreeResourcesCounterSignal>();
    }
}
