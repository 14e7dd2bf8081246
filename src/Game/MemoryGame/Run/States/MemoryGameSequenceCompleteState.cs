namespace Quenvell.MemoryGame.State;

/// <summary>The pilot walks the way that the player remembered, and is paid for it.</summary>
public sealed class MemoryGameSequenceCompleteState(MemoryGameRun run) : MemoryGameState(run)
{
    public override void OnEnable()
    {
        ShowHint(false);
        Run.Hud.ResetTimeController();
        Pay(Settings.Resources, Math.Max(Model.Level, 1));
        Model.Level++;
        Model.Points += Model.Sequence.Count;
        Run.Hud.UpdateLevelController(Model.Level);
        Run.Hud.UpdatePointsController(Model.Points);
        Run.Character.PlayMoves(OnLanding, OnArrival);
        CountStreak();
    }

    private void Pay(IReadOnlyDictionary<ResourceTypeEnum, int> resources, int times = 1)
    {
        var rewards = Run.Economy.ScaleRewards(resources, static amount => amount, times);
        foreach (var (resource, amount) in rewards) Model.AddReward(resource, amount);
        Run.SignalBus.Fire(new ResourcesSignal { ResourceOperationType = ResourceOperationTypeEnum.Add, Resources = rewards });
    }

    private void CountStreak()
    {
        var (streak, rest) = Math.DivRem(Model.Level, Settings.WinStreakPerLevels);
        Run.Hud.UpdateWinStreakProgressBar(Model.Level, streak);
        if (streak == 0 || rest != 0) return;
        Play(AudioClipTypeEnum.MemoryGameWinStreak);
        if (streak <= Settings.WinStreakResources.Count && Settings.WinStreakResources[streak - 1] is var reward)
            Pay(new Dictionary<ResourceTypeEnum, int> { [reward.ResourceType] = reward.Amount });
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
    }
}
