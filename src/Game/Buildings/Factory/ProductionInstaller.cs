namespace Quenvell.Game;

public sealed class ProductionInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<ProductionBlueprintsSO>("Factory/ProductionBlueprintsSO");
        bind.Settings<ProductionSliderValuesSO>("Factory/ProductionSliderValuesSO");
        bind.SingleWithInterfaces<ProductionManager>();
        bind.Single<ProductionOrders>();
        bind.Window<FactoryWindowSignal>("Factory/FactoryWindow.xml");
        bind.Hud(HudPlaceEnum.Menu, "Factory/StructuresButton.xml", order: 50);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ProductionSignal>();
        signals.Declare<FactoryWindowSignal>();
    }
}
