namespace Quenvell.MemoryGame.State;

/// <summary>The player taps the cells in order before the time runs out.</summary>
public sealed class MemoryGameClickingState(
    MemoryGameSo settings, MemoryGameStateModel model, MemoryGameUIController hud, PlayerCharacterMonoMemoryGameController character, SignalBus signalBus,
    GameTime time) : MemoryGameTappingState(model, character, signalBus)
{
    private float _duration;
    private float _elapsedTime;

    public override MemoryGameStateEnum State => MemoryGameStateEnum.ClickingTime;

    public override void OnTick()
    {
        _elapsedTime += time.Delta;
        if (_elapsedTime <= _duration)
        {
            hud.UpdateTimeController(_elapsedTime, _duration, firstHalf: false);
            return;
        }

        Model.SetUserInput(false);
        ChangeTo(MemoryGameStateEnum.Death, MemoryGameLossReasonEnum.Timeout);
    }

    protected override void Begin()
    {
        base.Begin();
        Play(AudioClipTypeEnum.MemoryGameLevelStart);
        hud.UpdateTimeProgressBarColor(settings.DefaultTimeColor);
        _elapsedTime = 0;
        _duration = settings.ClickingTimePerCellMultiplier * Model.CellsToGenerate + Model.BonusTimeFromPreparation;
        if (Model.ClickedCellIndex == Model.Sequence.Count) Complete();
    }

    protected override void OnCorrectCell()
    {
        if (Model.ClickedCellIndex == Model.Sequence.Count) Complete();
    }

    private void Complete()
    {
        Play(AudioClipTypeEnum.MemoryGameLevelPassed);
        Model.SetUserInput(false);
        Model.Points += settings.PointsForCellClick;
        if (_elapsedTime / _duration < settings.BonusPointsAppliedUnderPercentage) PayBonus(_duration - _elapsedTime);
        ChangeTo(MemoryGameStateEnum.SequenceComplete);
    }
}
