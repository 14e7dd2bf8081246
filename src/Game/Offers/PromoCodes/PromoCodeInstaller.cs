namespace Quenvell.Game;

public sealed class PromoCodeInstaller : IBindsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<PromoCodes>();
        bind.Window("PromoCodes/PromoCodeWindow.xml");
        bind.Debug("Resources", "Promo code...", static () => WindowSignal.Open(WindowTypeEnum.PromoCodeWindow));
    }
}
