/*
 * Registers the upgrade settings, the sale and manager services, the window and its menu button,
 * and declares the signal that UpgradesManager fires after a purchase.
 */
namespace Quenvell.Game;

public sealed class UpgradesInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<UpgradesConfigurationSO>("Upgrades/UpgradesConfigurationSO");
        bind.Single<UpgradeSale>();
        bind.Single<UpgradesManager>();
        bind.Window("Upgrades/UpgradesWindow.xml");
        bind.Hud(HudPlaceEnum.Menu, "Upgrades/UpgradesButton.xml", order: 20);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeElementItemSignal>();
    }
}
