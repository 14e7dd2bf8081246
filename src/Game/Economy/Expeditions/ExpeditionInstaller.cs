/*
 * Registers the expeditions with the game: their settings, the manager, the window, the button in
 * the drawer and a debug command, and declares the signals through which the cards ask the manager
 * to act.
 */
namespace Quenvell.Game;

public sealed class ExpeditionInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<ExpeditionsSO>("Expeditions/ExpeditionsSO");
        bind.Single<ExpeditionManager>();
        bind.Window("Expeditions/ExpeditionWindow.xml");
        bind.Hud(HudPlaceEnum.Drawer, "Expeditions/ExpeditionsButton.xml", order: 18);
        // The time is in hours. The manager looks up rewards by the exact duration, so this
        // expedition pays only if the settings offer 8 hours for it.
        bind.Debug("Time and health", "Send an expedition", static () => new BeginExpeditionSignal
        {
            ExpeditionGroup = ExpeditionGroupTypeEnum.ResourcesExpeditions, ExpeditionType = ExpeditionTypeEnum.ExploreAtomLayer, ExpeditionTime = 8,
        });
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<BeginExpeditionSignal>();
        signals.Declare<CancelExpeditionSignal>();
        signals.Declare<ClaimExpeditionRewardsSignal>();
        signals.Declare<ClaimExpeditionRewardsAdsSignal>();
    }
}
