/*
 * Registers the star feature with the game in two steps: Binds ties its settings, services,
 * tutorial steps, views, windows and missions to the container, and DeclareSignals names the
 * signals that these use to talk to each other. StarManager owns the saved stars, while
 * StarMediator gives other classes access to them. The window and effect signals bound in Binds
 * are declared in DeclareSignals, so a change to one of them concerns both methods.
 */
namespace Quenvell.Game;

public sealed class StarInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Settings<StarConfigurationsSO>("Stars/StarConfigurationsSO");
        bind.Settings<SupernovaRemnantConfigurationsSO>("Stars/SupernovaRemnantConfigurationsSO");
        bind.Settings<StarNamesSO>("Stars/StarNamesSO");
        bind.Settings<StarLooks>(StarLooks.Key);
        bind.Single<StarMediator>();
        bind.Single<StarTimers>();
        bind.Single<StarManager>();
        bind.Single<StarPainter>();
        bind.Single<StarCorePainter>();
        bind.Single<StarExplosionPainter>();
        bind.Single<SupernovaRemnantPainter>();
        bind.Single<StarExplosionParticleSpawnerSystem>();
        bind.Single<StarExplosionParticleAutoCollectSystem>();
        bind.Single<StarExplosionParticles>();
        bind.Single<StardustSale>();
        bind.Single<StarExplosion>();
        bind.Single<StarObjects>();
        bind.Single<StarHeat>();
        bind.Single<SupernovaRemnants>();
        bind.TutorialReason<StarLessons>();
        bind.TutorialAction<ShowStarBillboard>();
        bind.TutorialAction<StopStar>();
        bind.TutorialAction<RenewStar>();
        bind.TutorialAction<ShowStarCoreBillboard>();
        bind.TutorialAction<HideStarCoreBillboard>();
        bind.World("Stars/ExplosionOverlay.xml");
        bind.World("Stars/StarView.xml");
        bind.Hud(HudPlaceEnum.Wallet, "Stars/StarCoreBalance.xml", order: 10);
        bind.Hud(HudPlaceEnum.Billboards, "Stars/StarBillboard.xml");
        bind.Hud(HudPlaceEnum.Billboards, "Stars/StarCoreBillboard.xml");
        bind.Effect<StarExplosionParticleAutoCollectUIFXSignal>(static (effects, signal) => effects.Collect(signal.Resources, signal.SpawnPosition));
        bind.Window<SupernovaRemnantWindowSignal>("Stars/SupernovaRemnantWindow.xml");
        bind.Window<StarExplosionLabelWindowSignal>("Stars/StarExplosionLabelWindow.xml");
        // The first function counts the stars that are past Build, the second adds 1 for a
        // StarBuild timer and 0 for others. CountFor leaves out one star, so three finished stars
        // give 2, and it returns 5 once the first black hole is a CentralBlackHole.
        bind.Mission<RegisterTimeSignal, StarManager>(
            MissionTypeEnum.BuildStars, static (_, stars) => stars.CountFor(static star => star.CurrentStarState != StarStateEnum.Build),
            static (_, signal, _) => signal.Id == CompletedActionTypeEnum.StarBuild ? 1 : 0);
        // SupernovaRemnants.TryBuild fires this signal after payment with the new state inside, so
        // the step is read from the signal and not from the star.
        bind.Mission<StarStateChangePrepareSignal, StarManager>(
            MissionTypeEnum.CollectStarCore, static (_, stars) => stars.CountFor(static star => star.CurrentStarState == StarStateEnum.SupernovaRemnant),
            static (_, signal, _) => signal.StarState == StarStateEnum.SupernovaRemnant ? 1 : 0);
        // Counts through StarMediator, so no star is subtracted here. A star needs both a black
        // hole it belongs to and a remnant type other than None.
        bind.Mission<StarStateUpdatedSignal, StarMediator>(
            MissionTypeEnum.BuildSupernovaRemnants,
            static (_, stars) =>
                stars.GetDataFromSave().Count(static star => star.BlackHoleUID is not null && star.SupernovaRemnantType != StructureTypeEnum.None));
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<StarStateChangePrepareSignal>();
        signals.Declare<StarStateChangeSignal>();
        signals.Declare<StarStateUpdatedSignal>();
        signals.Declare<UpdateStarDiegeticSignal>();
        signals.Declare<StarBillboardDiegeticActivateSignal>();
        signals.Declare<StarExplosionSignal>(optional: true);
        signals.Declare<StarCoreSpawnSignal>(optional: true);
        signals.Declare<StarCoreBillboardDiegeticActivateSignal>();
        signals.Declare<StarCollectParticleSignal>();
        signals.Declare<StarExplosionParticleAutoCollectSignal>();
        signals.Declare<StarExplosionParticleAutoCollectUIFXSignal>();
        signals.Declare<RemoveAllStarsAroundBlackHoleSignal>();
        signals.Declare<StarExplosionLabelWindowSignal>();
        signals.Declare<SupernovaRemnantWindowSignal>();
    }
}
