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
        var way = lifetime.Part();
        SignalBus.Subscribe<GamePauseSignal>(PayAtOnce, way);
        try
        {
            await LeaveForReward();
        }
        finally
        {
            way.End();
        }
    }

    private async Task LeaveForReward()
    {
        if (_last.RisesTo != LayerTypeEnum.None && await ascent.TryRise(_last.RisesTo, () => _last.TimesRewarded, Close)) return;
        await base.Leave();
        if (_last.TimesRewarded == 0) return;
        SignalBus.Fire(new TriumphSignal("YOUR REWARD", rewards.Describe(_last.TimesRewarded).Name, "Well earned")); // A completed quest replaces this.
        rewards.TakeAll(player.GetPlayerPosition() ?? default, _last.TimesRewarded);
    }

    /// <summary>Pays the promised rewards if the player closes the game during the journey.</summary>
    private void PayAtOnce()
    {
        if (_last.TimesRewarded > 0) rewards.TakeAll(default, _last.TimesRewarded);
        _last.TimesRewarded = 0;
    }

    public override void GiveUp()
    {
        base.GiveUp();
        SignalBus.Fire<GameProgressFunnelVisualizationDestroySignal>();
    }
}
