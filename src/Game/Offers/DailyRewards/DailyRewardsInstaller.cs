namespace Quenvell.Game;

public sealed class DailyRewardsInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.Single<DailyRewardsManager>();
        bind.Window<DailyRewardsWindowSignal>("DailyRewards/DailyRewardsWindow.xml");
        bind.Hud(HudPlaceEnum.Drawer, "DailyRewards/DailyRewardsButton.xml", order: 24);
        bind.Debug<DailyRewardsManager>("Progress", "Next daily reward", static rewards => rewards.SkipDay());
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<DailyRewardsWindowSignal>();
    }
}
