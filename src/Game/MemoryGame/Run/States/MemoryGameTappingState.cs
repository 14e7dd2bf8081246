namespace Quenvell.MemoryGame.State;

/// <summary>A state in which the player may tap cells.</summary>
public abstract class MemoryGameTappingState(MemoryGameStateModel model, PlayerCharacterMonoMemoryGameController character, SignalBus signalBus)
    : MemoryGameState(model, signalBus)
{
    /// <summary>Taps mean nothing for the moment.</summary>
    protected virtual bool IsDeaf => false;

    /// <summary>A wrong tap means nothing for the moment.</summary>
    protected virtual bool Forgives => false;

    protected override void Begin() => SignalBus.Subscribe<CellTapSignal>(OnCellTap, WhileCurrent);

    /// <summary>The cell was the next one, and is noted as such.</summary>
    protected abstract void OnCorrectCell();

    /// <summary>Whether the player is told to look.</summary>
    protected void ShowHint(bool isShown) =>
        SignalBus.Fire(new MemoryGameUIPreparationTextToggleSignal { State = isShown, Count = Model.Sequence.Count });

    protected void HideNumbers()
    {
        foreach (var cell in Model.Sequence.Skip(Model.ClickedCellIndex)) cell.Hide();
    }

    /// <summary>Who was quick gets the seconds that are left as points. He reads by how much the whole points grow that he sees.</summary>
    protected void PayBonus(float seconds)
    {
        var before = (int)Model.Points;
        Model.Points += seconds;
        SignalBus.Fire(new MemoryGameSpawnPointSignal { Text = $"Bonus points +{(int)Model.Points - before}" });
    }

    private void OnCellTap(CellTapSignal signal)
    {
        var cell = signal.CellController;
        var isRight = cell.CellType == CellTypeEnum.Correct && cell.SequenceIndex == Model.ClickedCellIndex;
        if (IsDeaf || !cell.Clickable || (Forgives && !isRight)) return;
        character.AddMove(cell.Position);
        if (isRight)
        {
            Play(AudioClipTypeEnum.MemoryGameCorrectCellClick);
            cell.SetCorrectVisualization();
            Model.ClickedCellIndex++;
            OnCorrectCell();
            return;
        }

        Play(AudioClipTypeEnum.MemoryGameWrongCellClick);
        Model.SetUserInput(false);
        Model.IncorrectCellControllerClicked = cell;
        cell.SetWrongVisualization();
        ChangeTo(MemoryGameStateEnum.Death, MemoryGameLossReasonEnum.WrongCell);
    }
}
