/*
 * Declares the signals for checking and unlocking features on the given bus, none marked as
 * optional.
 */
namespace Quenvell.Game;

public sealed class LockedFeaturesInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<CheckLockFeatureSignal>();
        signals.Declare<UnlockFeatureSignal>();
        signals.Declare<FeaturesUnlockedDuringTutorialSignal>();
    }
}
