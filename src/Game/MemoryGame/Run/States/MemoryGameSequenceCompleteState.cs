namespace Quenvell.MemoryGame.State;

/// <summary>Pays for the completed level while the pilot jumps along the way.</summary>
public sealed class MemoryGameSequenceCompleteState(
    MemoryGameSo settings, MemoryGameStateModel model, MemoryGameUIController hud, PlayerCharacterMonoMemoryGameController character,
    TreasureGameSO treasure, SignalBus signalBus, Waits waits, Lifetime lifetime) : MemoryGameState(model, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.SequenceComplete;

    protected override void Begin()
    {
        hud.ResetTimeController();
        var times = Math.Max(Model.Level, 1);
        Pay(settings.Resources.ToDictionary(static reward => reward.Key, reward => reward.Value * times));
        Model.Level++;
        Model.Points += Model.Sequence.Count;
        hud.UpdateLevelController(Model.Level);
        hud.UpdatePointsController(Model.Points);
        character.PlayMoves(OnLanding, OnArrival);
        CountStreak();
    }

    private void Pay(Dictionary<ResourceTypeEnum, int> rewards)
    {
        foreach (var (resource, amount) in rewards) Model.AddReward(resource, amount);
        SignalBus.Fire(ResourcesSignal.Add(rewards));
    }

    private void CountStreak()
    {
        var (streak, rest) = Math.DivRem(Model.Level, settings.WinStreakPerLevels);
        hud.UpdateWinStreakProgressBar(Model.Level, streak);
        if (streak == 0 || rest != 0) return;
        Play(AudioClipTypeEnum.MemoryGameWinStreak);
        if (streak > settings.WinStreakResources.Count) return;
        var prize = settings.WinStreakResources[streak - 1];
        Pay(new Dictionary<ResourceTypeEnum, int> { [prize.ResourceType] = prize.Amount });
    }

    private void OnLanding(Vector3 place)
    {
        Model.Land(place);
        SignalBus.Fire(new ExperienceSignal { Experience = settings.ExperiencePerCell });
        PlayEffect(UIFXTypeEnum.ExperienceBurstMemoryGame, place);
    }

    private void OnArrival()
    {
        var place = Model.Sequence[^1].Position;
        waits.Start(() => ShowRewards(place));
        Model.WorldStartingPoint = place;
        ChangeTo(Model.Level % treasure.StartGameEveryLevel == 0 ? MemoryGameStateEnum.TreasureGame : MemoryGameStateEnum.CreateSequence);
    }

    /// <summary>Continues while the next floor is laid.</summary>
    private async Task ShowRewards(Vector3 place)
    {
        await waits.Milliseconds(settings.DelayResourceBurst, lifetime);
        foreach (var resource in settings.Resources.Keys)
        {
            if (ParticleUtils.ResourceToUIFXType(resource) is not UIFXTypeEnum.None and var effect) PlayEffect(effect, place);
        }
    }
}
