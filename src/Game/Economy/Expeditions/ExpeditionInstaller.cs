namespace Quenvell.Game;

public sealed class ExpeditionInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<BeginExpeditionSignal>();
        signals.Declare<SetExpeditionRewardsInfoSignal>();
        signals.Declare<ExpeditionCompleteSignal>();
        signals.Declare<CancelExpeditionSignal>();
        signals.Declare<ClaimExpeditionRewardsSignal>();
        signals.Declare<ClaimExpeditionRewardsAdsSignal>();
    }
}
