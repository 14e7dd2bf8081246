namespace Quenvell.Game;

public sealed class PlayerInstaller : IDeclareSignalsInstaller
{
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
