namespace Quenvell.Game;

public sealed class PlayerInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<PlayerOnScreen>();
        bind.SingleWithInterfaces<PlayerManager>();
        bind.SingleWithInterfaces<PlayerPace>();
        bind.SingleWithInterfaces<PlayerFlight>();
        bind.SingleWithInterfaces<PlayerAdapter>();
        bind.SingleWithInterfaces<PlayerSteps>();
        bind.SingleWithInterfaces<PlayerCharacterSpawnerSystem>();
        bind.SingleWithInterfaces<PlayerRespawnSystem>();
        bind.SingleWithInterfaces<PlayerCharacterMovementSystem>();
        bind.SingleWithInterfaces<SlipstreamSystem>();
        bind.SingleWithInterfaces<PlayerCollectSystem>();
        bind.Single<PlayerCatch>();
        bind.Single<PilotPainter>();
        bind.Single<PlayerArrowAim>();
        bind.Single<PlayerArrowMark>();
        bind.Single<PlayerArrowRoom>();
        bind.Single<CollectionReach>();
        bind.Single<CollectionRingPainter>();
        bind.Single<GatheringFocus>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PlayerSpawnSignal>(optional: true);
        signals.Declare<PlayerVFXSignal>();
        signals.Declare<SetPlayerArrowDirectionSignal>();
        signals.Declare<PlayerArrowDirectionSetEnabledSignal>();
        signals.Declare<PlayerDeadSignal>();
        signals.Declare<PlayerRespawnSignal>();
        signals.Declare<PlayerRespawnWindowSignal>();
        signals.Declare<PlayerCharacterChangeStateSignal>();
        signals.Declare<PlayerCharacterVisualizationEnableSignal>();
        signals.Declare<ModifyPlayerCharacterMonoMovement>();
    }
}
