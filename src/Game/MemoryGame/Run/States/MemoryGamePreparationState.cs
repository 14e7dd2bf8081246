namespace Quenvell.MemoryGame.State;

/// <summary>Gives the player time to remember the cells. Starting early leaves more time for tapping.</summary>
public sealed class MemoryGamePreparationState(
    MemoryGameSo settings, MemoryGameStateModel model, MemoryGameUIController hud, PlayerCharacterMonoMemoryGameController character,
    MemoryGameExplanation explanation, SignalBus signalBus, GameTime time) : MemoryGameTappingState(model, character, signalBus)
{
    /// <summary>A player who is still clicking through the explanation hits a cell by accident.</summary>
    private const float SecondsOfPatience = 0.5f;

    private float _duration;
    private float _elapsedTime;
    private bool _isExplained;
    private bool _isPaused;

    public override MemoryGameStateEnum State => MemoryGameStateEnum.PreparationTime;

    protected override bool IsDeaf => _isPaused;

    protected override bool IsPatient => _isExplained && _elapsedTime < SecondsOfPatience;

    public override void OnTick()
    {
        if (_isPaused) return;
        _elapsedTime += time.Delta;
        if (_elapsedTime <= _duration)
        {
            hud.UpdateTimeController(_elapsedTime, _duration, firstHalf: true);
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
        _isPaused = _isExplained = explanation.IsDue;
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
        Model.BonusTimeFromPreparation = left;
        if (_elapsedTime / _duration <= settings.BonusPointsAppliedUnderPercentage) PayBonus(left);
        ChangeTo(MemoryGameStateEnum.ClickingTime);
    }

    private void ShowHint(bool isShown) => SignalBus.Fire(new MemoryGameUIPreparationTextToggleSignal { State = isShown });

    private void OnPause(MemoryGamePreparationStatePauseSignal signal)
    {
        _isPaused = signal.State;
        if (!_isPaused) ShowHint(true);
    }

    private void GoOn()
    {
        if (_isPaused) OnPause(new MemoryGamePreparationStatePauseSignal());
    }
}
