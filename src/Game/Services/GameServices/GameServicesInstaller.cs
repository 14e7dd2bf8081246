namespace Quenvell.Game;

public sealed class GameServicesInstaller : IBindsInstaller, IDeclareSignalsInstaller
{
    public void Binds(Bindings bind)
    {
        bind.SingleAs<LocalGameServices, IGameServices>();
        bind.Single<AchievementsManager>();
        bind.Single<LeaderboardMediator>();
        bind.Single<LeaderboardManager>();
        bind.Single<AccountManager>(); // Must come after the services that wait for the sign-in.
        bind.Hud(HudPlaceEnum.Drawer, "GameServices/AchievementsButton.xml", order: 8);
        bind.Debug("Offers", "Sign in", static () => new ManualAccountAuthenticationSignal());
        bind.Debug("Offers", "Achievements", static () => new ShowAchievementsSignal());
        bind.Debug("Offers", "Best scores", static () => new ShowLeaderboardsUISignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard });
        bind.Debug(
            "Offers", "Score 130", static () => new AddPointsToLeaderboardSignal { LeaderboardType = LeaderboardTypeEnum.MemoryGameLeaderboard, Points = 130 });
    }

    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<AccountAuthenticationSuccessSignal>();
        signals.Declare<ManualAccountAuthenticationSignal>();
        signals.Declare<ShowAchievementsSignal>();
        signals.Declare<AddPointsToLeaderboardSignal>();
        signals.Declare<ShowLeaderboardsUISignal>();
    }
}
