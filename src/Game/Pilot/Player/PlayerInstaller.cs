/*
 * Registers the pilot's services as singles, adds the layout of the cards to the billboards, and
 * declares the signals through which the pilot's classes reach each other.
 */
namespace Quenvell.Game;

public sealed class PlayerInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<PlayerOnScreen>();
        bind.Single<PlayerManager>();
        bind.Single<PlayerPace>();
        bind.Single<FlyingMediator>();
        bind.Single<PlayerFlight>();
        bind.Single<PlayerAdapter>();
        bind.Single<PlayerSteps>();
        // PlayerAdapter and PlayerSteps start this one through its SystemTypeEnum value, not
        // through a reference.
        bind.Single<PlayerCharacterSpawnerSystem>();
        bind.Single<PlayerRespawnSystem>();
        bind.Single<PlayerCharacterMovementSystem>();
        bind.Single<PlayerCollectSystem>();
        bind.Single<PilotPainter>();
        bind.Single<CollectionReach>();
        bind.Single<CollectionRingPainter>();
        bind.Hud(HudPlaceEnum.Billboards, "Player/CardsOverPilot.xml");
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PlayerSpawnSignal>(optional: true);
        signals.Declare<PlayerVFXSignal>();
        signals.Declare<SetPlayerArrowDirectionSignal>();
        // Death and respawn each have two subscribers: PlayerManager saves whether the pilot is
        // alive, and PlayerAdapter removes or returns the pilot's entity.
        signals.Declare<PlayerDeadSignal>();
        signals.Declare<PlayerRespawnSignal>();
        signals.Declare<PlayerRespawnWindowSignal>();
        signals.Declare<PlayerCharacterVisualizationEnableSignal>();
        signals.Declare<ModifyPlayerCharacterMonoMovement>();
    }
}
