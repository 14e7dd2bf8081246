/*
 * Binds the services behind the in-game UI and declares the signals that steer it.
 */
namespace Quenvell.Game;

public sealed class InGameUIInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleWithInterfaces<UIManager>();
        // One shared instance, because each TextResourcesView adds its own widget to it.
        bind.Single<HudBalances>();
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<UIInitializerSignal>();
        signals.Declare<InGameUIInteractableSignal>();
        signals.Declare<ToggleInGameUISignal>();
        signals.Declare<HideLeftMenuSignal>();
        signals.Declare<HideRightMenuSignal>();
    }
}
