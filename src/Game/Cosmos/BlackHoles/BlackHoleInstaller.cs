/*
 * Registers the classes, settings, views and windows of the black holes, and declares the signals
 * by which they work together. The mission progress is also worked out here, from the saved list.
 */
namespace Quenvell.Game;

public sealed class BlackHoleInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<BlackHoleUpgradeSO>("BlackHoles/BlackHoleUpgradeSO");
        bind.Single<BlackHoleMediator>();
        bind.Single<BlackHoleManager>();
        bind.Single<BlackHoleUpgrades>();
        bind.Single<BlackHoleObjects>();
        bind.Single<BlackHoleLessons>();
        bind.Single<BlackHolePainter>();
        bind.Single<DustCloudDebrisPainter>();
        bind.Single<DustCloudDebris>();
        bind.World("BlackHoles/BlackHoles.xml");
        bind.Hud(HudPlaceEnum.Billboards, "BlackHoles/BlackHoleBillboard.xml");
        bind.Window("BlackHoles/UpgradeBlackHoleWindow.xml");
        bind.Window("BlackHoles/UpgradeOneStepBlackHoleWindow.xml");
        bind.Debug("Build", "One star more", static () => new BlackHoleProgressSignal());
        // The first saved black hole is the one that formed first. Its state minus BlackHole gives
        // the steps it has grown: 0 at first, 1 when supermassive, 2 when central. An empty list
        // also gives 0.
        bind.Mission<UpgradeBlackHoleStateAfterUpgrade, BlackHoleMediator>(
            MissionTypeEnum.BlackHoleUpgrade,
            static (_, blackHoles) => blackHoles.GetDataFromSave() is [var first, ..] ? first.BlackHoleState - BlackHoleStateEnum.BlackHole : 0);
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UpgradeBlackHoleSignal>();
        signals.Declare<BlackHoleProgressSignal>();
        signals.Declare<BlackHoleCreationSignal>();
        signals.Declare<UpgradeBlackHoleStateAfterUpgrade>();
    }
}
