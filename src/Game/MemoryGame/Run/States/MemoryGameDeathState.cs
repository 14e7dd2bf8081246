namespace Quenvell.MemoryGame.State;

/// <summary>Shows the right way, and where the pilot went instead.</summary>
public sealed class MemoryGameDeathState(MemoryGameRun run) : MemoryGameState(run)
{
    /// <summary>For the rest of the way to be seen before a window covers it.</summary>
    private const float SecondsToSee = 1.2f;

    public override void OnEnable()
    {
        Run.Hud.SetUIActive(false);
        Run.Hud.ResetTimeController();
        foreach (var cell in Model.Sequence.Skip(Model.ClickedCellIndex)) cell.Reveal();
        if (Model.IncorrectCellControllerClicked is { } wrong)
        {
            Run.Character.PlayMoves(OnLanding, () => Break(wrong));
            return;
        }

        Play(AudioClipTypeEnum.MemoryGameLevelFailed);
        Run.Tweens.Sequence(WhileCurrent).Wait(SecondsToSee).Call(End);
    }

    private void OnLanding(Vector3 place) => Model.Sequence.Find(cell => cell.Position == place)?.Land();

    private void Break(CellController cell)
    {
        cell.IsBroken = true;
        Run.Glass.Begin(cell.Position, Run.Time.Elapsed);
        Play(AudioClipTypeEnum.MemoryGameCharacterLandWrongCell);
        Run.Tweens.Sequence(WhileCurrent).Wait(Settings.DelayFall).Call(() => Run.Character.Fall(End));
    }

    private void End() => ChangeTo(MemoryGameStateEnum.Revive);
}
