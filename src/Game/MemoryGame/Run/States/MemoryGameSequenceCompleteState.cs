namespace Quenvell.MemoryGame.State;

/// <summary>Pays for the completed level while the pilot jumps along the way.</summary>
public sealed class MemoryGameSequenceCompleteState(
    MemoryGameSo settings, MemoryGameStateModel model, MemoryGameUIController hud, PlayerCharacterMonoMemoryGameController character,
    RunRewards pay, TreasureGameSO treasure, SignalBus signalBus, Waits waits, Lifetime lifetime) : MemoryGameState(model, signalBus)
{
    private Dictionary<ResourceTypeEnum, int> _rewards = [];

    public override MemoryGameStateEnum State => MemoryGameStateEnum.SequenceComplete;

    protected override void Begin()
    {
        hud.ResetTimeController();
        _rewards = pay.PayLevel();
        Model.Level++;
        Model.Points += Model.Sequence.Count;
        hud.UpdateLevelController(Model.Level);
        hud.UpdatePointsController(Model.Points);
        character.PlayMoves(OnLanding, OnArrival, isTriumph: true);
        CountStreak();
    }

    /// <summary>The prize appears while the pilot jumps, when the player has nothing to remember.</summary>
    private void CountStreak()
    {
        var (streak, rest) = Math.DivRem(Model.Level, settings.WinStreakPerLevels);
        hud.UpdateWinStreakProgressBar(Model.Level, streak);
        if (streak == 0 || rest != 0) return;
        Play(AudioClipTypeEnum.MemoryGameWinStreak);
        if (pay.PayStreak(streak) is { Count: > 0 } prize) hud.ShowRewards(prize, isPrize: true);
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

        hud.ShowRewards(_rewards, isPrize: false);
    }
}
