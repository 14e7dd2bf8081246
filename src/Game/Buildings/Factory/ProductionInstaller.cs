/*
 * Registers the settings, manager, window and menu button of the factory, and declares
 * ProductionSignal, with which ProductionManager tells the window that its list of jobs has
 * changed.
 */
namespace Quenvell.Game;

public sealed class ProductionInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<ProductionBlueprintsSO>("Factory/ProductionBlueprintsSO");
        bind.Settings<ProductionSliderValuesSO>("Factory/ProductionSliderValuesSO");
        bind.Single<ProductionManager>();
        bind.Window("Factory/FactoryWindow.xml");
        bind.Hud(HudPlaceEnum.Menu, "Factory/StructuresButton.xml", order: 50);
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<ProductionSignal>();
}
