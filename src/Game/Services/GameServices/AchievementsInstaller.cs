namespace Quenvell.Game;

public sealed class AchievementsInstaller : IDeclareSignalsInstaller
{
    public void DeclareSignals(SignalBus signals)
    {
        signals.Declare<ShowAchievementsSignal>();
        signals.Declare<AddPointsToLeaderboardSignal>(optional: true);
    }
}
