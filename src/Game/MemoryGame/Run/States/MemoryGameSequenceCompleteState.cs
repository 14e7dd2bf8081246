namespace Quenvell.MemoryGame.State;

/// <summary>The pilot walks the way that the player remembered, and is paid for it.</summary>
public sealed class MemoryGameSequenceCompleteState(MemoryGameRun run) : MemoryGameState(run)
{
    /// <summary>Until one row of rewards has risen out of the next one's way.</summary>
    private const double SecondsBetweenRewards = 0.7;

    private readonly List<(Dictionary<ResourceTypeEnum, int> Rewards, bool IsPrize)> _rewards = [];

    public override void OnEnable()
    {
        Run.Hud.ResetTimeController();
        Pay(Run.Economy.ScaleRewards(Settings.Resources, static amount => amount, Math.Max(Model.Level, 1)));
        Model.Level++;
        Model.Points += Model.Sequence.Count;
        Run.Hud.UpdateLevelController(Model.Level);
        Run.Hud.UpdatePointsController(Model.Points);
        Run.Character.PlayMoves(OnLanding, OnArrival);
        CountStreak();
    }

    private void Pay(Dictionary<ResourceTypeEnum, int> rewards, bool isPrize = false)
    {
        if (rewards.Count == 0) return;
        _rewards.Add((rewards, isPrize));
        foreach (var (resource, amount) in rewards) Model.AddReward(resource, amount);
        Run.SignalBus.Fire(ResourcesSignal.Add(rewards));
    }

    private void CountStreak()
    {
        var (streak, rest) = Math.DivRem(Model.Level, Settings.WinStreakPerLevels);
        Run.Hud.UpdateWinStreakProgressBar(Model.Level, streak);
        if (streak == 0 || rest != 0) return;
        Play(AudioClipTypeEnum.MemoryGameWinStreak);
        Pay(Run.Streaks.Of(streak - 1), isPrize: true);
    }

    private void OnLanding(Vector3 place)
    {
        Model.Sequence.Find(cell => cell.Position == place)?.Land();
        Run.SignalBus.Fire(new ExperienceSignal { Experience = Settings.ExperiencePerCell });
        PlayEffect(UIFXTypeEnum.ExperienceBurstMemoryGame, place);
    }

    private void OnArrival()
    {
        var place = Model.Sequence[^1].Position;
        Run.Waits.Start(() => ShowRewards(place));
        Model.WorldStartingPoint = place;
        ChangeTo(Model.Level % Run.Treasure.StartGameEveryLevel == 0 ? MemoryGameStateEnum.TreasureGame : MemoryGameStateEnum.CreateSequence);
    }

    /// <summary>It goes on while the next floor is laid.</summary>
    private async Task ShowRewards(Vector3 place)
    {
        await Run.Waits.Milliseconds(Settings.DelayResourceBurst, Run.Lifetime);
        foreach (var resource in Settings.Resources.Keys)
        {
            if (ParticleUtils.ResourceToUIFXType(resource) is not UIFXTypeEnum.None and var effect) PlayEffect(effect, place);
        }

        foreach (var (rewards, isPrize) in _rewards)
        {
            Run.Hud.ShowRewards(rewards, isPrize);
            await Run.Waits.Seconds(SecondsBetweenRewards, Run.Lifetime);
        }
    }
}
