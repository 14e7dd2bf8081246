namespace Quenvell.Game;

public sealed class PlayerHealthInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ChangePlayerHealthSignal>();
        signals.Declare<UpdateHealthPlayerViewsSignal>();
        signals.Declare<ChangeHealingStructureAnimationTypeSignal>();
        signals.Declare<ParticleDamageSignal>();
        signals.Declare<StarDamageSignal>();
        signals.Declare<ReceivedDamageSignal>();
        signals.Declare<IgnoreDamageSignal>();
    }
}
