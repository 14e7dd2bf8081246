namespace Quenvell.Game;

public sealed class PromoCodeInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<PromoCodes>();
        bind.Window("PromoCodes/PromoCodeWindow.xml");
        bind.Debug<SignalBus>("Resources", "Promo code...", static signals =>
        {
            signals.Fire<CloseAllWindowsSignal>();
            signals.Fire(WindowSignal.Open(WindowTypeEnum.PromoCodeWindow));
        });
    }
}
