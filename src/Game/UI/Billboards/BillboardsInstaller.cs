namespace Quenvell.Game;

public sealed class BillboardsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.TutorialAction(TutorialStepCustomActionTypeEnum.DisableBillboardDiegetics, static () => new TutorialBillboardDiegeticsDisableSignal());
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<TutorialBillboardDiegeticsDisableSignal>();
    }
}
