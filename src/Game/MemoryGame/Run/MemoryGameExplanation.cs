namespace Quenvell.MemoryGame;

/// <summary>Explains the memory game in a lesson that highlights the cells, only once. The game continues however the lesson ends.</summary>
public sealed class MemoryGameExplanation(MemoryGameStateModel model, TutorialManager tutorials, SignalBus signalBus, Tweens tweens, Waits waits)
{
    private const float HighlightSeconds = 0.35f;

    public bool IsDue => !tutorials.IsTutorialDone(TutorialTypeEnum.MemoryGameExplanationTutorial);

    /// <param name="visit">Ends when the player can no longer look at the cells.</param>
    /// <param name="ended">Called when the explanation is over.</param>
    public void Begin(Lifetime visit, Action ended)
    {
        signalBus.Subscribe<MemoryGameHighlightFirstCellSignal>(() => Highlight([model.CentralCell!], visit), visit);
        signalBus.Subscribe<MemoryGameHighlightSequenceSignal>(() => Highlight(model.Sequence, visit), visit);
        signalBus.Subscribe<MemoryGameDisableCellHighlightSignal>(EndHighlight, visit);
        waits.Start(() => Explain(visit, ended));
    }

    private async Task Explain(Lifetime visit, Action ended)
    {
        await WaitForLesson(visit);
        signalBus.Fire(new TutorialSignal(TutorialTypeEnum.MemoryGameExplanationTutorial));
        await WaitForLesson(visit);
        EndHighlight();
        ended();
    }

    private Wait WaitForLesson(Lifetime visit) => waits.Until(() => !tutorials.IsTutorialStarted, visit);

    private void Highlight(List<CellController> cells, Lifetime visit)
    {
        var highlight = tweens.Sequence(visit);
        highlight.On(this);
        foreach (var cell in cells)
        {
            highlight.Append(tweens.Value(0, 1, HighlightSeconds, value => cell.Highlight = value, visit))
                .Append(tweens.Value(1, 0, HighlightSeconds / 2, value => cell.Highlight = value, visit));
        }
    }

    private void EndHighlight()
    {
        tweens.Stop(this);
        foreach (var cell in model.Cells) cell.Highlight = 0;
    }
}
