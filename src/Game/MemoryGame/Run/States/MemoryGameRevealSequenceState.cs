namespace Quenvell.MemoryGame.State;

/// <summary>Shows the cells to remember, one after another. Who knows enough may begin at once.</summary>
public sealed class MemoryGameRevealSequenceState(MemoryGameRun run) : MemoryGameTappingState(run)
{
    protected override bool IsDeaf => !Run.Tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameExplanationTutorial);

    public override void OnEnable()
    {
        base.OnEnable();
        ShowHint(!IsDeaf);
        var reveal = Run.Tweens.Sequence(WhileCurrent);
        foreach (var cell in Model.Sequence) reveal.Call(() => Reveal(cell)).Wait(Settings.RevealCellEvery);
        reveal.Call(() => ChangeTo(MemoryGameStateEnum.PreparationTime));
        Model.SetUserInput(true);
    }

    protected override void OnCorrectCell()
    {
        HideNumbers();
        ChangeTo(MemoryGameStateEnum.ClickingTime);
    }

    private void Reveal(CellController cell)
    {
        Play(AudioClipTypeEnum.MemoryGameCellReveal);
        cell.Reveal();
    }
}
