namespace Quenvell.MemoryGame.State;

/// <summary>Shows the cells to remember, one after another. The player may start to tap before all are shown.</summary>
public sealed class MemoryGameRevealSequenceState(
    MemoryGameSo settings, MemoryGameStateModel model, PlayerCharacterMonoMemoryGameController character, TutorialManager tutorials, SignalBus signalBus,
    Tweens tweens) : MemoryGameTappingState(model, character, signalBus)
{
    public override MemoryGameStateEnum State => MemoryGameStateEnum.RevealSequence;

    protected override bool IsDeaf => !tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameExplanationTutorial);

    protected override void Begin()
    {
        base.Begin();
        var reveal = tweens.Sequence(WhileCurrent);
        foreach (var cell in Model.Sequence) reveal.Call(() => Reveal(cell)).Wait(settings.RevealCellEvery);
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
