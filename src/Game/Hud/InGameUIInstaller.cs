namespace Quenvell.Game;

public sealed class InGameUIInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<InGameUIInteractableSignal>();
        signals.Declare<ToggleInGameUISignal>();
        signals.Declare<HideLeftMenuSignal>();
        signals.Declare<HideRightMenuSignal>();
    }
}
