namespace Quenvell.Game;

public sealed class InAppReviewInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleAs<NoReviewService, IReviewService>();
        bind.Single<InAppReviewManager>();
        bind.Window("Review/RateGameWindow.xml");
    }

    public void DeclareSignals(SignalBus signals) => signals.Declare<RequestInAppReviewSignal>();
}
