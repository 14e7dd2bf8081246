namespace Quenvell.MemoryGame.State;

/// <summary>Gives the player time to remember the cells. Starting early leaves more time for tapping. In the first run this time is unlimited.</summary>
public sealed class MemoryGamePreparationState(
    MemoryGameSo settings, MemoryGameStateModel model, MemoryGameUIController hud, PlayerCharacterMonoMemoryGameController character,
    MemoryGamePatience patience, MemoryGameExplanation explanation, SignalBus signalBus, GameTime time) : MemoryGameTappingState(model, character, signalBus)
{
    /// <summary>For this many seconds after the lesson wrong cells are ignored, since such a press was probably meant to close the lesson.</summary>
    private const double SecondsAfterLesson = 2.5;

    private float _duration;
    private float _elapsedTime;
    private double _resumedAt;
    private bool _isPaused;

    public override MemoryGameStateEnum State => MemoryGameStateEnum.PreparationTime;

    protected override bool IsDeaf => _isPaused;

    protected override bool Forgives => time.Elapsed < _resumedAt + SecondsAfterLesson;

    public override void OnTick()
    {
        if (_isPaused) return;
        _elapsedTime += time.Delta;
        if (patience.IsEndless) return;
        if (_elapsedTime <= _duration * patience.Factor)
        {
            hud.UpdateTimeController(_elapsedTime, _duration * patience.Factor, firstHalf: true);
            return;
        }

        SignalBus.Fire(new MemoryGameUIStartTextToggleSignal { State = true });
        HideNumbers();
        ChangeTo(MemoryGameStateEnum.ClickingTime);
    }

    protected override void Begin()
    {
        base.Begin();
        _duration = settings.PreparationTimePerCellMultiplier * Model.Sequence.Count;
        _elapsedTime = 0;
        _resumedAt = double.NegativeInfinity;
        _isPaused = explanation.IsDue;
        hud.ResetTimeController();
        hud.UpdateTimeProgressBarColor(settings.PreparationTimeColor);
        SignalBus.Subscribe<MemoryGamePreparationStatePauseSignal>(OnPause, WhileCurrent);
        if (_isPaused) explanation.Begin(WhileCurrent, GoOn);
        else ShowHint(true);
    }

    protected override void End() => ShowHint(false);

    protected override void OnCorrectCell()
    {
        var left = Math.Max(0, _duration - _elapsedTime);
        HideNumbers();
        Model.BonusTimeFromPreparation = patience.IsEndless ? _duration : left;
        if (_elapsedTime / _duration <= settings.BonusPointsAppliedUnderPercentage) PayBonus(left);
        ChangeTo(MemoryGameStateEnum.ClickingTime);
    }

    private void OnPause(MemoryGamePreparationStatePauseSignal signal)
    {
        _isPaused = signal.State;
        if (_isPaused) return;
        _resumedAt = time.Elapsed;
        ShowHint(true);
    }

    private void GoOn()
    {
        if (_isPaused) OnPause(new MemoryGamePreparationStatePauseSignal());
    }
}
