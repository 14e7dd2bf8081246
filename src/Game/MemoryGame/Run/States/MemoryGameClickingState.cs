namespace Quenvell.MemoryGame.State;

/// <summary>The player taps the cells in order before the time runs out.</summary>
public sealed class MemoryGameClickingState(
    MemoryGameSo settings, MemoryGameStateModel model, MemoryGameUIController hud, PlayerCharacterMonoMemoryGameController character,
    MemoryGamePatience patience, SignalBus signalBus, GameTime time) : MemoryGameTappingState(model, character, patience, signalBus)
{
    private float _duration;
    private float _elapsedTime;

    public override MemoryGameStateEnum State => MemoryGameStateEnum.ClickingTime;

    public override void OnTick()
    {
        _elapsedTime += time.Delta;
        var limit = _duration * Patience.TappingFactor;
        if (_elapsedTime <= limit)
        {
            hud.UpdateTimeController(_elapsedTime, limit, firstHalf: false);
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
        Model.WakeFloor();
        ShowWay();
        _elapsedTime = 0;
        _duration = settings.ClickingTimePerCellMultiplier * Model.CellsToGenerate
            + settings.ClickingTimePerFurtherCell * Math.Max(0, Model.Sequence.Count - Model.CellsToGenerate)
            + Model.BonusTimeFromPreparation;
        if (Model.ClickedCellIndex == Model.Sequence.Count) Complete();
    }

    protected override void OnCorrectCell()
    {
        ShowWay();
        if (Model.ClickedCellIndex == Model.Sequence.Count) Complete();
    }

    private void ShowWay() => hud.UpdateWay(Model.ClickedCellIndex, Model.Sequence.Count);

    private void Complete()
    {
        Play(AudioClipTypeEnum.MemoryGameLevelPassed);
        Model.SetUserInput(false);
        Model.Cheer();
        Model.Points += settings.PointsForCellClick;
        if (_elapsedTime / _duration < settings.BonusPointsAppliedUnderPercentage) PayBonus(_duration - _elapsedTime);
        ChangeTo(MemoryGameStateEnum.SequenceComplete);
    }
}
