namespace Quenvell.Game;

public sealed class PhysicsTableInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<PhysicsTableSceneSignal>();
        signals.Declare<PhysicsTableDestroySignal>();
        signals.Declare<UnlockResourceSignal>();
        signals.Declare<UnlockBosonSignal>();
        signals.Declare<UnlockIsotopeSignal>();
        signals.Declare<ClaimResourceRewardsSignal>();
        signals.Declare<ClaimBosonRewardsSignal>();
        signals.Declare<ClaimIsotopeRewardsSignal>();
    }
}
