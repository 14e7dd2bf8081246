namespace Quenvell.MemoryGame.State;

/// <summary>Shows the cells to remember, one after another. Who knows enough may begin at once.</summary>
public sealed class MemoryGameRevealSequenceState(MemoryGameRun run) : MemoryGameTappingState(run)
{
    private bool _isShown;

    protected override bool IsDeaf => !Run.Tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameExplanationTutorial);

    public override void OnEnable()
    {
        base.OnEnable();
        var reveal = Run.Tweens.Sequence(WhileCurrent);
        foreach (var cell in Model.Sequence) reveal.Call(() => Reveal(cell)).Wait(Settings.RevealCellEvery);
        reveal.Call(GoOn);
        Model.SetUserInput(true);
        if (!IsDeaf) ShowHint(true);
    }

    /// <summary>Who still looks on is still told to.</summary>
    public override void OnDisable()
    {
        base.OnDisable();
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
