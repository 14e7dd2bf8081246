namespace Quenvell.MemoryGame.State;

/// <summary>A state in which the player may tap cells.</summary>
public abstract class MemoryGameTappingState(MemoryGameStateModel model, PlayerCharacterMonoMemoryGameController character, SignalBus signalBus)
    : MemoryGameState(model, signalBus)
{
    /// <summary>Whether all taps are ignored.</summary>
    protected virtual bool IsDeaf => false;

    /// <summary>Whether taps on wrong cells are ignored.</summary>
    protected virtual bool IsPatient => false;

    protected override void Begin() => SignalBus.Subscribe<CellTapSignal>(OnCellTap, WhileCurrent);

    /// <summary>Called after the player has tapped the next cell of the sequence.</summary>
    protected abstract void OnCorrectCell();

    protected void HideNumbers()
    {
        foreach (var cell in Model.Sequence.Skip(Model.ClickedCellIndex)) cell.Hide();
    }

    /// <summary>Adds the remaining seconds to the points.</summary>
    protected void PayBonus(float seconds)
    {
        Model.Points += seconds;
        SignalBus.Fire(new MemoryGameSpawnPointSignal { Text = $"Bonus points +{Math.Round(seconds, 2)}" });
    }

    private void OnCellTap(CellTapSignal signal)
    {
        var cell = signal.CellController;
        var isRight = cell.CellType == CellTypeEnum.Correct && cell.SequenceIndex == Model.ClickedCellIndex;
        if (IsDeaf || !cell.Clickable || (IsPatient && !isRight)) return;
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
