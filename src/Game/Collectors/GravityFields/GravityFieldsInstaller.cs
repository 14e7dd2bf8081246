/*
 * Registers the settings, services, billboard, upgrade window and mission of gravity fields, and
 * declares the two signals that they exchange.
 */
namespace Quenvell.Game;

public sealed class GravityFieldsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<GravityFieldsUpgradesConfiguration>("GravityFields/GravityFieldsUpgradesConfiguration");
        bind.Single<GravityFieldsSpawnerSystem>();
        bind.Single<GravityFieldsManager>();
        bind.Single<GravityFieldTachyons>();
        bind.Single<GravityFieldPainter>();
        bind.Hud(HudPlaceEnum.Billboards, "GravityFields/SimplifiedBillboardGravity.xml");
        bind.Window<GravityFieldsUpgradeWindowSignal>("GravityFields/GravityFieldsUpgradeWindow.xml");
        // GravityFieldsManager fires this signal once per paid upgrade, after the level has risen,
        // so an attempt that the player can't pay for doesn't reach the mission.
        bind.Mission<UpgradeGravityFieldsSignal>(MissionTypeEnum.UpgradeGravityField);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeGravityFieldsSignal>();
        signals.Declare<GravityFieldsUpgradeWindowSignal>();
    }
}
