namespace Quenvell.MemoryGame.State;

/// <summary>The pilot walks the way that the player remembered, and is paid for it.</summary>
public sealed class MemoryGameSequenceCompleteState(MemoryGameRun run) : MemoryGameState(run)
{
    private Dictionary<ResourceTypeEnum, int> _rewards = [];

    public override void OnEnable()
    {
        Run.Hud.ResetTimeController();
        _rewards = Run.Economy.ScaleRewards(Settings.Resources, static amount => amount, Math.Max(Model.Level, 1));
        Pay(_rewards);
        Model.Level++;
        Model.Points += Model.Sequence.Count;
        Run.Hud.UpdateLevelController(Model.Level);
        Run.Hud.UpdatePointsController(Model.Points);
        Run.Character.PlayMoves(OnLanding, OnArrival);
        CountStreak();
    }

    private void Pay(Dictionary<ResourceTypeEnum, int> rewards)
    {
        foreach (var (resource, amount) in rewards) Model.AddReward(resource, amount);
        Run.SignalBus.Fire(ResourcesSignal.Add(rewards));
    }

    /// <summary>A prize is seen while the pilot jumps: then the player has nothing to remember.</summary>
    private void CountStreak()
    {
        var (streak, rest) = Math.DivRem(Model.Level, Settings.WinStreakPerLevels);
        Run.Hud.UpdateWinStreakProgressBar(Model.Level, streak);
        if (streak == 0 || rest != 0) return;
        Play(AudioClipTypeEnum.MemoryGameWinStreak);
        var prize = Run.Streaks.Of(streak - 1);
        if (prize.Count == 0) return;
        Pay(prize);
        Run.Hud.ShowRewards(prize, isPrize: true);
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

        Run.Hud.ShowRewards(_rewards, isPrize: false);
    }
}
