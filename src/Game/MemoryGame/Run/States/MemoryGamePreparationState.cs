namespace Quenvell.MemoryGame.State;

/// <summary>Gives the player time to remember. He may begin earlier, and has the rest for tapping. At the beginning of his first run it waits for him.</summary>
public sealed class MemoryGamePreparationState(MemoryGameRun run) : MemoryGameTappingState(run)
{
    private const float HighlightSeconds = 0.35f;

    /// <summary>A press that comes so soon after the lesson was meant for its last words.</summary>
    private const double SecondsAfterLesson = 0.4;

    /// <summary>
    /// Steps by which the floor moves up the picture, so that the guide does not cover
    /// it. It stays there until the next floor: who is about to press must not miss.
    /// </summary>
    private const float LessonOffset = 1.6f;

    /// <summary>Cells beyond this step would lie behind the time bar.</summary>
    private const float HighestStep = 5.4f;

    private float _duration;
    private float _elapsedTime;
    private double _resumedAt = double.NegativeInfinity;
    private bool _isPaused;

    protected override bool IsDeaf => _isPaused || Run.Time.Elapsed < _resumedAt + SecondsAfterLesson;

    public override void OnEnable()
    {
        base.OnEnable();
        _duration = Settings.PreparationTimePerCellMultiplier * Model.Sequence.Count;
        Run.Hud.ResetTimeController();
        Run.Hud.UpdateTimeProgressBarColor(Settings.PreparationTimeColor);
        Run.SignalBus.Subscribe<MemoryGamePreparationStatePauseSignal>(OnPause, WhileCurrent);
        if (Run.Tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameExplanationTutorial)) ShowHint(true);
        else Run.Waits.Start(Explain);
    }

    public override void OnDisable()
    {
        base.OnDisable();
        ShowHint(false);
    }

    public override void OnTick()
    {
        if (_isPaused) return;
        _elapsedTime += Run.Time.Delta;
        if (Run.IsPatient) return;
        if (_elapsedTime <= _duration * Run.Patience)
        {
            Run.Hud.UpdateTimeController(_elapsedTime, _duration * Run.Patience, firstHalf: true);
            return;
        }

        Run.SignalBus.Fire(new MemoryGameUIStartTextToggleSignal { State = true });
        HideNumbers();
        ChangeTo(MemoryGameStateEnum.ClickingTime);
    }

    protected override void OnCorrectCell()
    {
        var left = Math.Max(0, _duration - _elapsedTime);
        HideNumbers();
        Model.BonusTimeFromPreparation = Run.IsPatient ? _duration : left;
        if (_elapsedTime / _duration <= Settings.BonusPointsAppliedUnderPercentage) PayBonus(left);
        ChangeTo(MemoryGameStateEnum.ClickingTime);
    }

    private void OnPause(MemoryGamePreparationStatePauseSignal signal)
    {
        _isPaused = signal.State;
        if (_isPaused) return;
        _resumedAt = Run.Time.Elapsed;
        ShowHint(true);
    }

    /// <summary>The first time a lesson points at the cells. However it ends, the game goes on.</summary>
    private async Task Explain()
    {
        _isPaused = true;
        Run.SignalBus.Subscribe<MemoryGameHighlightFirstCellSignal>(() => Highlight([Model.CentralCell!]), WhileCurrent);
        Run.SignalBus.Subscribe<MemoryGameHighlightSequenceSignal>(() => Highlight(Model.Sequence), WhileCurrent);
        Run.SignalBus.Subscribe<MemoryGameDisableCellHighlightSignal>(EndHighlight, WhileCurrent);
        await WaitForLesson();
        var room = HighestStep - Model.Sequence.Max(static cell => (cell.Place.X + cell.Place.Y) / 2f);
        var middle = Settings.CameraTileOffset - new Vector2(Math.Clamp(room, 0, LessonOffset));
        Run.Camera.Move(Model.ToWorldPosition(middle), Settings.CameraMovementDuration);
        Run.SignalBus.Fire(new TutorialSignal(TutorialTypeEnum.MemoryGameExplanationTutorial));
        await WaitForLesson();
        EndHighlight();
        if (_isPaused) OnPause(new MemoryGamePreparationStatePauseSignal());
    }

    private Wait WaitForLesson() => Run.Waits.Until(() => !Run.Tutorials.IsTutorialStarted, WhileCurrent);

    private void Highlight(List<CellController> cells)
    {
        var highlight = Run.Tweens.Sequence(WhileCurrent);
        highlight.On(this);
        foreach (var cell in cells)
        {
            highlight.Append(Run.Tweens.Value(0, 1, HighlightSeconds, value => cell.Highlight = value, WhileCurrent))
                .Append(Run.Tweens.Value(1, 0, HighlightSeconds / 2, value => cell.Highlight = value, WhileCurrent));
        }
    }

    private void EndHighlight()
    {
        Run.Tweens.Stop(this);
        foreach (var cell in Model.Cells) cell.Highlight = 0;
    }
}
