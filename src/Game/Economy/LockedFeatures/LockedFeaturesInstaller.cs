namespace Quenvell.Game;

public sealed class LockedFeaturesInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<LockedFeaturesManager>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CheckLockFeatureSignal>();
        signals.Declare<UnlockFeatureSignal>();
        signals.Declare<UnlockAllFeaturesSignal>();
        signals.Declare<FeaturesUnlockedDuringTutorialSignal>();
    }
}
