namespace Quenvell.MemoryGame.State;

/// <summary>Shows the cells to remember, one after another. The player may start to tap before all are shown.</summary>
public sealed class MemoryGameRevealSequenceState(
    MemoryGameSo settings, MemoryGameStateModel model, PlayerCharacterMonoMemoryGameController character, MemoryGamePatience patience,
    TutorialManager tutorials, SignalBus signalBus, Tweens tweens) : MemoryGameTappingState(model, character, patience, signalBus)
{
    private bool _isShown;

    public override MemoryGameStateEnum State => MemoryGameStateEnum.RevealSequence;

    protected override bool IsDeaf => !tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameExplanationTutorial);

    protected override void Begin()
    {
        base.Begin();
        _isShown = false;
        var reveal = tweens.Sequence(WhileCurrent);
        foreach (var cell in Model.Sequence) reveal.Call(() => Reveal(cell)).Wait(settings.RevealCellEvery);
        reveal.Call(GoOn);
        Model.SetUserInput(true);
        if (!IsDeaf) ShowHint(true);
    }

    /// <summary>If all cells were shown, the hint stays for the next state.</summary>
    protected override void End()
    {
        if (!_isShown) ShowHint(false);
    }

    protected override void OnCorrectCell()
    {
        HideNumbers();
        ChangeTo(MemoryGameStateEnum.ClickingTime);
    }

    private void GoOn()
    {
        _isShown = true;
        ChangeTo(MemoryGameStateEnum.PreparationTime);
    }

    private void Reveal(CellController cell)
    {
        Play(AudioClipTypeEnum.MemoryGameCellReveal);
        cell.Reveal();
    }
}
