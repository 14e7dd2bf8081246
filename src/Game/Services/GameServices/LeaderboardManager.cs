namespace Quenvell.Game;

/// <summary>Hands scores on while the player is signed in.</summary>
public sealed class LeaderboardManager(IGameServices services, AccountManager account, SignalBus signalBus, Lifetime lifetime) : IInitializable
{
    public bool IsAuthenticated => account.IsInitialized;

    public void Initialize()
    {
        signalBus.Subscribe<AddPointsToLeaderboardSignal>(OnAddPoints, lifetime);
        signalBus.Subscribe<ShowLeaderboardsUISignal>(OnShow, lifetime);
    }

    private void OnAddPoints(AddPointsToLeaderboardSignal signal)
    {
        if (IsAuthenticated) services.ReportScore(signal.LeaderboardType, signal.Points);
    }

    private void OnShow(ShowLeaderboardsUISignal signal)
    {
        if (IsAuthenticated) services.ShowLeaderboard(signal.LeaderboardType);
    }
}
