namespace Quenvell.Game;

public sealed class PhysicsTableInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleAs<PhysicsTableScene, IFeatureScene>();
    }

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
