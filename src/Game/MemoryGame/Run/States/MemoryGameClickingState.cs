namespace Quenvell.MemoryGame.State;

/// <summary>The player taps the cells in their order before the time is over.</summary>
public sealed class MemoryGameClickingState(MemoryGameRun run) : MemoryGameTappingState(run)
{
    private float _duration;
    private float _elapsedTime;

    public override void OnEnable()
    {
        base.OnEnable();
        Play(AudioClipTypeEnum.MemoryGameLevelStart);
        Run.Hud.UpdateTimeProgressBarColor(Settings.DefaultTimeColor);
        Model.WakeFloor();
        ShowWay();
        _duration = Settings.ClickingTimePerCellMultiplier * Model.CellsToGenerate
            + Settings.ClickingTimePerFurtherCell * Math.Max(0, Model.Sequence.Count - Model.CellsToGenerate)
            + Model.BonusTimeFromPreparation;
        if (Model.ClickedCellIndex == Model.Sequence.Count) Complete();
    }

    public override void OnTick()
    {
        _elapsedTime += Run.Time.Delta;
        if (_elapsedTime <= _duration)
        {
            Run.Hud.UpdateTimeController(_elapsedTime, _duration, firstHalf: false);
            return;
        }

        Model.SetUserInput(false);
        ChangeTo(MemoryGameStateEnum.Death, MemoryGameLossReasonEnum.Timeout);
    }

    protected override void OnCorrectCell()
    {
        ShowWay();
        if (Model.ClickedCellIndex == Model.Sequence.Count) Complete();
    }

    private void ShowWay() => Run.Hud.UpdateWay(Model.ClickedCellIndex, Model.Sequence.Count);

    private void Complete()
    {
        Play(AudioClipTypeEnum.MemoryGameLevelPassed);
        Model.SetUserInput(false);
        Model.Points += Settings.PointsForCellClick;
        if (_elapsedTime / _duration < Settings.BonusPointsAppliedUnderPercentage) PayBonus(_duration - _elapsedTime);
        ChangeTo(MemoryGameStateEnum.SequenceComplete);
    }
}
