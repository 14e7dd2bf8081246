namespace Quenvell.Game;

/// <summary>The scene of the epochs, which replaces the game while it is shown.</summary>
public sealed class GameProgressScene(
    EpochAscent ascent, QuestRewards rewards, PlayerManager player, SceneSwitcher scenes, PlayerHolds holds, SignalBus signalBus, Lifetime lifetime)
    : CoveredScene(SceneTypeEnum.GameProgress, InputMapEnum.GameProgress, scenes, holds, signalBus)
{
    private GameProgressSceneSignal _last = new();

    public override void Listen(Action<bool> request) => SignalBus.Subscribe<GameProgressSceneSignal>(
        signal =>
        {
            _last = signal;
            request(signal.State);
        },
        lifetime);

    public override async Task Leave()
    {
        var request = _last; // The player may press Escape on the way, which fires another signal.
        var way = lifetime.Part();
        SignalBus.Subscribe<GamePauseSignal>(() => PayAtOnce(request), way);
        try
        {
            await LeaveForReward(request);
        }
        finally
        {
            way.End();
        }
    }

    private async Task LeaveForReward(GameProgressSceneSignal request)
    {
        if (request.RisesTo != LayerTypeEnum.None && await ascent.TryRise(request.RisesTo, () => request.TimesRewarded, Close)) return;
        await base.Leave();
        if (request.TimesRewarded == 0) return;
        rewards.TakeAll(player.GetPlayerPosition() ?? default, request.TimesRewarded);
    }

    /// <summary>Pays the promised rewards if the player closes the game during the journey.</summary>
    private void PayAtOnce(GameProgressSceneSignal request)
    {
        if (request.TimesRewarded > 0) rewards.TakeAll(default, request.TimesRewarded);
        request.TimesRewarded = 0;
    }

    public override void GiveUp()
    {
        base.GiveUp();
        SignalBus.Fire<GameProgressFunnelVisualizationDestroySignal>();
    }
}
